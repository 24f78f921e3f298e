import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getLeftHandConfig = notBuilt<() => Promise<void>>('getLeftHandConfig');
export const setLeftHandConfig =
  notBuilt<(value: WatchSettings['leftHand']) => Promise<void>>('setLeftHandConfig');

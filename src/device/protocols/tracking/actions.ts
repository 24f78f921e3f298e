import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getTrackingConfig = notBuilt<() => Promise<void>>('getTrackingConfig');
export const setTrackingConfig =
  notBuilt<(value: WatchSettings['tracking']) => Promise<void>>('setTrackingConfig');

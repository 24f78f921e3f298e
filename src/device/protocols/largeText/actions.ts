import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getLargeTextConfig = notBuilt<() => Promise<void>>('getLargeTextConfig');
export const setLargeTextConfig =
  notBuilt<(value: WatchSettings['largeText']) => Promise<void>>('setLargeTextConfig');

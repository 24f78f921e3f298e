import type { WatchDateFormat } from '@/app/config/dateOrders';
import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getTimeAndDateConfig = notBuilt<() => Promise<void>>('getTimeAndDateConfig');
export const setTimeAndDateConfig =
  notBuilt<(format: WatchSettings['timeAndDate']) => Promise<void>>('setTimeAndDateConfig');
export const getSupportedTimeFormat =
  notBuilt<() => Promise<WatchDateFormat[] | undefined>>('getSupportedTimeFormat');
export const setDateFormat = notBuilt<() => Promise<void>>('setDateFormat');
export const syncTimeFormat = notBuilt<() => Promise<void>>('syncTimeFormat');

import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getScreenTimeOutConfig = notBuilt<() => Promise<void>>('getScreenTimeOutConfig');
export const setScreenTimeOutConfig =
  notBuilt<(value: WatchSettings['screenTimeOut']) => Promise<void>>('setScreenTimeOutConfig');
export const screenTimeOutMonitor = notBuilt<() => Promise<void>>('screenTimeOutMonitor');

import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getInActivity = notBuilt<() => Promise<void>>('getInActivity');
export const setInActivity =
  notBuilt<(value: WatchSettings['inactivity']) => Promise<void>>('setInActivity');
export const isSupportInactivityWeekRepeatMode = notBuilt<() => Promise<boolean | undefined>>(
  'isSupportInactivityWeekRepeatMode',
);
export const getInActivityAfterRange =
  notBuilt<() => Promise<number[] | undefined>>('getInActivityAfterRange');

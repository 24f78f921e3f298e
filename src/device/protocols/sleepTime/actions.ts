import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getSleepConfig = notBuilt<() => Promise<void>>('getSleepConfig');
export const setSleepConfig =
  notBuilt<(value: WatchSettings['sleep']) => Promise<void>>('setSleepConfig');
export const isSupportSleepSwitch =
  notBuilt<() => Promise<boolean | undefined>>('isSupportSleepSwitch');
export const getSleepBeginEndTimeSelectionRangeConfig = notBuilt<
  () => Promise<number[] | undefined>
>('getSleepBeginEndTimeSelectionRangeConfig');

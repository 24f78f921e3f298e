import type { CustomWatchButton, CustomWatchButtonWhichOne } from '@/app/config/watchButtons';
import { notBuilt } from '../../notBuilt';

export const isCurrentVersionSupport =
  notBuilt<() => Promise<boolean | undefined>>('isCurrentVersionSupport');
export const getCustomWatchButtons = notBuilt<() => Promise<void>>('getCustomWatchButtons');
export const setCustomWatchButtons =
  notBuilt<
    (button: CustomWatchButtonWhichOne, buttonFunction: CustomWatchButton['value']) => Promise<void>
  >('setCustomWatchButtons');
export const getCustomWatchButtonsType = notBuilt<
  (isOtsLong?: boolean) => Promise<CustomWatchButton[] | undefined>
>('getCustomWatchButtonsType');

import { notBuilt } from '../../notBuilt';

export const getHeartAlertConfig = notBuilt<() => Promise<void>>('getHeartAlertConfig');
export const getHeartRateConfig = notBuilt<() => Promise<void>>('getHeartRateConfig');
export const setHrAlertConfig =
  notBuilt<(on: boolean, low: number | string, high: number | string) => Promise<void>>(
    'setHrAlertConfig',
  );
export const setHrTimerConfig =
  notBuilt<(on: boolean, seconds: number | string) => Promise<void>>('setHrTimerConfig');
export const isSupportHeartRateAlert =
  notBuilt<() => Promise<boolean | undefined>>('isSupportHeartRateAlert');

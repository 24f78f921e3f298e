import type { BodyTemperatureAlert, BodyTemperatureTimer } from '../../contract/measuring';
import { notBuilt } from '../../notBuilt';

export const getBodyTempConfig =
  notBuilt<() => Promise<[BodyTemperatureTimer, BodyTemperatureAlert] | undefined>>(
    'getBodyTempConfig',
  );
export const setBodyTempTimerConfig =
  notBuilt<(on: boolean, minutes: number | string) => Promise<void>>('setBodyTempTimerConfig');
export const setBodyTempAlertConfig =
  notBuilt<(on: boolean, celsius: number | string) => Promise<void>>('setBodyTempAlertConfig');
export const bodyTempMonitor = notBuilt<() => Promise<void>>('bodyTempMonitor');
export const getBodyTempHistory = notBuilt<() => Promise<void>>('getBodyTempHistory');

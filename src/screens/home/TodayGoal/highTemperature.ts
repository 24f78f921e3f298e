import { VIRELLPLUS } from '@/app/config/productIds';
import type { RootState } from '@/app/store/types/RootState';
import { isToday } from '@/sync/periods/needUpdateBle';

/** No limit that people set is lower than this one, in degrees Celsius. */
const FEVER = 37.3;

/** Today's body temperature where it is one to warn of; 0 otherwise. */
export function highTemperature({ cache, control, local }: RootState): number {
  const { BODY_TEMPERATURE, period, dateType } = cache.activity;
  const { rangeAlert, highTemp } = local.bodyTemp;
  const { type, isConnect } = local.device;
  if (!isToday(period, dateType) || control.reload > 0 || !isConnect || !rangeAlert) return 0;
  const limit = type === VIRELLPLUS ? FEVER : Math.max(highTemp, FEVER);
  return BODY_TEMPERATURE > limit ? BODY_TEMPERATURE : 0;
}

import type { SecondTimeZone } from '@/app/store/types/local';
import { notBuilt } from '../../notBuilt';

export const getSecondTimeZoneConfig = notBuilt<() => Promise<void>>('getSecondTimeZoneConfig');
export const setSecondTimeZoneConfig =
  notBuilt<(zone: SecondTimeZone) => Promise<void>>('setSecondTimeZoneConfig');
export const updateSecondTimeZone = notBuilt<() => Promise<void>>('updateSecondTimeZone');

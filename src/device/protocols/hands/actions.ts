import type { AutoAdjustTimeResult } from '@/app/config/watchAnswers';
import { notBuilt } from '../../notBuilt';

export const autoCalibration =
  notBuilt<() => Promise<AutoAdjustTimeResult | undefined>>('autoCalibration');
export const unlockTime = notBuilt<() => Promise<void>>('unlockTime');
export const adjustMin = notBuilt<() => Promise<void>>('adjustMin');
export const adjustHour = notBuilt<() => Promise<void>>('adjustHour');
export const lockTime = notBuilt<() => Promise<void>>('lockTime');

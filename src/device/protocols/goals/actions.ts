import type { Goals } from '@/app/store/types/local';
import type { RangeConfig } from '../../capabilities/DeviceSpecify';
import { notBuilt } from '../../notBuilt';

export const getTarget = notBuilt<() => Promise<void>>('getTarget');
export const updateTarget =
  notBuilt<(goals: Partial<Record<keyof Goals, string | number>>) => Promise<void>>('updateTarget');
export const syncTarget = notBuilt<() => Promise<void>>('syncTarget');
export const getSupportedTarget = notBuilt<() => Promise<void>>('getSupportedTarget');
export const targetMonitor = notBuilt<() => Promise<void>>('targetMonitor');
export const getTargetStepRange =
  notBuilt<() => Promise<RangeConfig | undefined>>('getTargetStepRange');
export const getTargetDistanceRange =
  notBuilt<() => Promise<RangeConfig | undefined>>('getTargetDistanceRange');
export const getTargetDurationRange =
  notBuilt<() => Promise<RangeConfig | undefined>>('getTargetDurationRange');

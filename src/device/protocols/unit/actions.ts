import type { MeasurementSystem } from '@/app/config/measurement';
import { notBuilt } from '../../notBuilt';

export const setUnit = notBuilt<(system: MeasurementSystem) => Promise<void>>('setUnit');
export const syncUnit = notBuilt<() => Promise<void>>('syncUnit');
export const unitMonitor = notBuilt<() => Promise<void>>('unitMonitor');
export const unitGet = notBuilt<() => Promise<void>>('unitGet');

import { ImperialRange, MetricRange } from '@/app/config/heights';
import { METRIC, type MeasurementSystem } from '@/app/config/measurement';

/** The offered height next to one that was chosen in the other system: there and back again is the same. */
export function heightInSystem(system: MeasurementSystem, height: number): number {
  if (system === METRIC)
    return MetricRange.findLast(({ value }) => value <= 2.54 * height)?.value ?? 80;
  return ImperialRange.find(({ value }) => value >= height / 2.54)?.value ?? 107;
}

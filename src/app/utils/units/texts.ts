import type { MeasurementSystem } from '@/app/config/measurement';
import { i18n } from '@/i18n/i18n';
import { convertValueByUnit, UNIT_TYPE } from './conversion';

const names = {
  [UNIT_TYPE.LENGTH]: 'enumerable.units.length',
  [UNIT_TYPE.QUALITY]: 'enumerable.units.quality',
  [UNIT_TYPE.DISTANCE]: 'enumerable.units.distance',
} as const;

// Agreed names without a caller here, all that follows.

/** A metric value in the system's unit, with the unit's name. */
export const convertValueFormat = (
  system: MeasurementSystem,
  value: number | string,
  type: keyof typeof names,
): string =>
  `${convertValueByUnit({ value, type, needFloat: false, unit: system })} ${i18n.t(names[type])[system]}`;

export const fahrenheitTocelsius = (isFahrenheit: boolean, value: number): number =>
  isFahrenheit ? Math.trunc(((value - 32) * 5) / 9) : value;

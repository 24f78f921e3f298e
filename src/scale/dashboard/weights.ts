import { IMPERIAL, METRIC, type MeasurementSystem } from '@/app/config/measurement';
import type { RootState } from '@/app/store/types/RootState';
import type { ScaleUnits } from '@/app/store/types/tarvel';
import { range } from '@/app/utils/lists/ranges';
import { bound } from '@/app/utils/numbers/limits';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';
import { goalSystem } from '@/scale/services/records';

type Unit = ScaleUnits['weight'];

export const systemOf = (unit: Unit): MeasurementSystem =>
  unit.toLowerCase() === 'kg' ? METRIC : IMPERIAL;

export const convertWeight = (
  value: number | null | undefined,
  from: MeasurementSystem,
  to: MeasurementSystem,
) => convertValueByUnit({ value, type: UNIT_TYPE.QUALITY, preunit: from, unit: to });

/** 0 when there is none. A goal without a unit is taken as it stands. */
export const goalIn = (
  system: MeasurementSystem,
  { goalWeight, goalWeightUnit }: { goalWeight?: number; goalWeightUnit?: string },
): number =>
  convertWeight(goalWeight, goalWeightUnit ? goalSystem(goalWeightUnit) : system, system);

/** The profile's weight in the app's system; 0 when there is none. */
export const profileWeight = ({ local: { profile, unit } }: RootState): number =>
  convertWeight(profile.weight, profile.weightUnit, unit);

/** The service's progress as a gauge draws it. */
export const gaugeRate = (progress: number): number =>
  progress < 0 ? 0.1 : Math.min(progress, 100);

const wheelEnds = { [METRIC]: [20, 200], [IMPERIAL]: [44, 440] } as const;

export const wholeWeights = (system: MeasurementSystem): number[] =>
  range(wheelEnds[system][0], wheelEnds[system][1] + 1);

export type WheelWeight = [whole: number, tenth: number];

/** Where the two wheels stand for a weight: rounded to a tenth, and no further than they go. */
export function onWheels(weight: number, system: MeasurementSystem): WheelWeight {
  const [lowest, highest] = wheelEnds[system];
  const tenths = bound(lowest * 10, Math.round(weight * 10), highest * 10 + 9);
  return [Math.floor(tenths / 10), tenths % 10];
}

export const offWheels = ([whole, tenth]: WheelWeight): number => (whole * 10 + tenth) / 10;

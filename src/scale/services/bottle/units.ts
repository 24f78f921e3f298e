import type { MeasurementSystem } from '@/app/config/measurement';
import { stateStore } from '@/app/store/stateStore';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';
import { isMetric } from '@/app/utils/units/systems';

// Agreed names, all that follows: the bottle has no pages.

/** Millilitres a day. */
export const DEFAULT_GOAL = 2300;

const ML_PER_OUNCE = 29.5735295625;

export const mlToOunce = (ml: number): number => ml / ML_PER_OUNCE;
export const ozToMl = (ounces: number): number => ounces * ML_PER_OUNCE;
export const roundOff = (value: number, digits = 0): number => numToFloat(value, digits);

export const bottleUnit = () => (isMetric(stateStore.getState().local.unit) ? 'ml' : 'oz');

/** What somebody of that weight should drink in a day: litres, or whole fluid ounces. */
export function recommendDrinkByWeight(weight: number, unit: MeasurementSystem): number {
  const kg = Math.round(
    convertValueByUnit({ value: weight, type: UNIT_TYPE.QUALITY, preunit: unit }),
  );
  const litres = (Math.ceil((kg - 37) / 4) + 10) / 10;
  return isMetric(unit) ? litres : roundOff(mlToOunce(1000 * litres));
}

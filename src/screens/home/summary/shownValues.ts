/*
 * Turns a period's summary into the units and precision that are displayed. The activity picks a
 * unit type; with one, the total, the points and both rates go through the same conversion and are
 * rounded to one decimal. Other activities keep their summary untouched.
 */
import { ACTTYPE, type ActivityName } from '@/app/config/activityTypes';
import type { MeasurementSystem } from '@/app/config/measurement';
import type { ActivitySummary } from '@/app/store/types/activity';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';

const kinds: Partial<Record<ActivityName, UNIT_TYPE>> = {
  [ACTTYPE.DISTANCE]: UNIT_TYPE.DISTANCE,
  [ACTTYPE.BODY_TEMPERATURE]: UNIT_TYPE.TEMPERATIRE,
};

/** The period's values in the person's measurement system. */
export function shownValues(
  activity: ActivityName,
  result: ActivitySummary,
  unit: MeasurementSystem,
): ActivitySummary {
  const type = kinds[activity];
  // The caller gets back the very object it passed in, not a copy, so a change made to the result
  // would also reach the source.
  if (!type) return result;
  // 5 km come out as 3.1 miles. A missing rate enters as 0, and 0 stays 0 in °F too.
  const shown = (value: number) => numToFloat(convertValueByUnit({ value, type, unit }), 1);
  return {
    value: shown(result.value),
    data: result.data.map((point) => ({ ...point, value: shown(point.value) })),
    minRate: shown(numToFloat(result.minRate ?? 0, 1)),
    maxRate: shown(numToFloat(result.maxRate ?? 0, 1)),
  };
}

import type { MeasurementSystem } from '@/app/config/measurement';
import { convertValueByUnit, UNIT_TYPE } from '@/app/utils/units/conversion';

/** What the goal's page holds, all of it in one system. */
export interface GoalEntry {
  /** In tenths, which add up exactly. */
  goal: number;
  weight: number;
  height: number;
  unit: MeasurementSystem;
}

/** The entry after its wheels were turned. Another unit takes everything along. */
export function turned(
  entry: GoalEntry,
  whole: number,
  tenths: number,
  unit: MeasurementSystem,
): GoalEntry {
  if (unit === entry.unit) return { ...entry, goal: whole * 10 + tenths };
  const converted = (value: number, type: UNIT_TYPE) =>
    convertValueByUnit({ value, type, preunit: entry.unit, unit, needFloat: false });
  return {
    goal: converted(entry.goal, UNIT_TYPE.QUALITY),
    weight: converted(entry.weight, UNIT_TYPE.QUALITY),
    height: converted(entry.height, UNIT_TYPE.LENGTH),
    unit,
  };
}

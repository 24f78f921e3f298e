import { ACTTYPE, type ActivityName } from '@/app/config/activityTypes';
import type { HomeRecord } from '@/app/store/types/cache';

/** Stored values are calories, metres and seconds; shown ones are kilocalories, kilometres and minutes. */
export type ActivityValues = Omit<HomeRecord, 'SLEEP' | 'period' | 'dateType'>;

export interface ActivityValue {
  activity: keyof ActivityValues;
  value: number;
}

/** Changes the record from stored to shown values. */
export function transformAct(values: Pick<ActivityValues, 'CAL' | 'DISTANCE' | 'DURATION'>): void {
  values.CAL = Math.floor(values.CAL / 1000);
  values.DISTANCE /= 1000;
  values.DURATION = Math.floor(values.DURATION / 60);
}

/** The home record's values of these; of two with the same name the later one. */
export function reformActDataV2(rows: readonly ActivityValue[]): ActivityValues {
  const values: ActivityValues = {
    CAL: 0,
    DISTANCE: 0,
    DURATION: 0,
    AVGRATE: 0,
    STEPS: 0,
    BODY_TEMPERATURE: 0,
  };
  for (const { activity, value } of rows) values[activity] = value;
  transformAct(values);
  return values;
}

/** One value as the detail page shows it: full minutes are rounded here, distances cut to 0.1 km. */
export function convertSummary(value: number, activity: ActivityName): number {
  if (activity === ACTTYPE.DURATION) return Math.round(value / 60);
  if (activity === ACTTYPE.CAL) return Math.floor(value / 1000);
  if (activity === ACTTYPE.DISTANCE) return Math.floor(value / 100) / 10;
  return value;
}

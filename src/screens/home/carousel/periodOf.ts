import { DATETYPE, type DateType } from '@/app/config/activityTypes';
import type { Period } from '@/app/store/types/activity';

/**
 * The days of a period that begins on the day "YYYY-MM-DD". Their times are noon: on a journey through time zones they
 * stay what they are.
 */
export function periodOf(day: string, dateType: DateType): Period {
  const noon = new Date(`${day}T12:00`);
  if (dateType === DATETYPE.MONTH) return [new Date(noon.getFullYear(), noon.getMonth(), 1, 12)];
  if (dateType === DATETYPE.DAY) return [noon];
  return [noon, new Date(noon.getFullYear(), noon.getMonth(), noon.getDate() + 6, 12)];
}

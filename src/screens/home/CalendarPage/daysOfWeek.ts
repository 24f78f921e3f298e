import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { dateStringWithFormat } from '@/app/utils/dates/writing';

/** The seven days from the Sunday on or before the day, "YYYY-MM-DD". */
export function daysOfWeek(day: string): string[] {
  const noon = new Date(`${day}T12:00`);
  const sunday = noon.getDate() - noon.getDay();
  return Array.from({ length: 7 }, (_, at) =>
    dateStringWithFormat(
      new Date(noon.getFullYear(), noon.getMonth(), sunday + at, 12),
      DATE_FORMAT_DAY,
    ),
  );
}

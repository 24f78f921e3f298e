import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

// Of a date in a zone only the offset can be used on phones: the plugin makes the rest of a text that Hermes can't read.
dayjs.extend(utc);
dayjs.extend(timezone);

/** How many seconds the IANA zone is ahead of UTC at that moment; east is positive. */
export const zoneOffset = (zone: string, at: Date = new Date()): number =>
  dayjs(at).tz(zone).utcOffset() * 60;

/** When the day, given as 2026-12-31, begins in the IANA zone. */
export const startOfDayIn = (zone: string, day: string): Date => dayjs.tz(day, zone).toDate();

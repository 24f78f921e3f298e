import dayjs from 'dayjs';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(timezone);

/** How many seconds the IANA zone is ahead of UTC at that moment; east is positive. */
export const zoneOffset = (zone: string, at: Date = new Date()): number =>
  dayjs(at).tz(zone).utcOffset() * 60;

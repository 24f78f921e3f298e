import dayjs from 'dayjs';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { startOfDayIn, zoneOffset } from './zoneOffset';

/** How many seconds the IANA zone is ahead of UTC when the phone's current day begins there; east is positive. */
export const getTimeParse = (zone: string): number =>
  zoneOffset(zone, startOfDayIn(zone, dayjs().format(DATE_FORMAT_DAY)));

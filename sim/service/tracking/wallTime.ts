import dayjs from 'dayjs';
import { DATE_FORMAT_STDSSSZ } from '@/app/config/dateFormats';

/** The moment as a phone here would send it. */
export const wallTime = (moment: Date | number | string): string =>
  dayjs(moment).format(DATE_FORMAT_STDSSSZ);

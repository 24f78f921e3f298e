import { DATE_FORMAT_DAY, DATE_FORMAT_MONTH } from '@/app/config/dateFormats';
import { dateStringWithFormat } from './writing';

// An agreed name without a caller here.
/** The local date's texts for its year, its month and its day. */
export const UTILObjectDate = (date: Date = new Date()) => ({
  year: dateStringWithFormat(date, 'YYYY'),
  month: dateStringWithFormat(date, DATE_FORMAT_MONTH),
  day: dateStringWithFormat(date, DATE_FORMAT_DAY),
});

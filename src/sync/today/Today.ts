import dayjs, { type Dayjs } from 'dayjs';
import { DATE_FORMAT_STD } from '@/app/config/dateFormats';

/** The phone's clock, read at every call. */
export const Today = {
  getValue: (): Dayjs => dayjs(),

  toString: (format = DATE_FORMAT_STD): string => dayjs().format(format),

  /** To the second. */
  isEqual: (text: string): boolean => Today.toString() === text,

  /** Keeps nothing: the clock tells. */
  updateValue: (_date: Dayjs): void => {},
};

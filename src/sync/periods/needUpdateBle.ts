import dayjs from 'dayjs';
import { DATETYPE } from '@/app/config/activityTypes';
import type { DateValue } from '@/app/utils/dates/reading';
import { Today } from '../today/Today';

/** Its first day; of a week the last day too. */
export type Period = readonly DateValue[];

type Test = (period: Period, kind: string, today?: DateValue) => boolean;

export const isToday: Test = ([day], kind, today = Today.getValue()) =>
  kind === DATETYPE.DAY && dayjs(today).isSame(day, 'day');

export const isToweek: Test = ([first, last = first], kind, today = Today.getValue()) =>
  kind === DATETYPE.WEEK &&
  !dayjs(today).isBefore(first, 'day') &&
  !dayjs(today).isAfter(last, 'day');

export const isTomonth: Test = ([first], kind, today = Today.getValue()) =>
  kind === DATETYPE.MONTH && dayjs(today).isSame(first, 'month');

/** Whether the period holds today, so that the watch still changes it. */
export const needUpdateBle: Test = (...period) =>
  isToday(...period) || isToweek(...period) || isTomonth(...period);

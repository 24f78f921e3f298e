import { ACTTYPE_OBJ, ACTTYPE_OBJ_SINGLE } from '@/app/config/activityTypes';

type Given = string | null | undefined;

const { SLEEP } = ACTTYPE_OBJ;
const tracking = (type: string, id: Given) => `/v2/tracking/${type}/${id}`;
const sleep = (id: Given) => `/v2/sleep/${id}`;

export const URL_POST_ACTIVITY_V2 = (type: Given, id: Given): string | null =>
  type && id ? `${tracking(type, id)}/data` : null;

export const URL_POST_SLEEP_V2 = (id: Given): string | null => (id ? `${sleep(id)}/data` : null);

export const URL_GET_ACTIVITY_LATESTTIMESTAMP_V2 = (type: Given, id: Given): string | null =>
  type && id && type !== SLEEP.KEY ? `${tracking(type, id)}/data/last` : null;

export const URL_GET_SLEEP_LATESTTIMESTAMP_V2 = (id: Given): string | null =>
  id ? `${sleep(id)}/data/last` : null;

/** `month` is "YYYY-MM", every `day` below "YYYY-MM-DD". */
export const URL_GET_ACTIVITY_DATA_OFMONTH = (
  type: string,
  id: string,
  month: string,
  group = 'by-day',
  count = 7,
): string =>
  `${tracking(type, id)}/data/of-month/${month}/${group === 'by-week' ? `${count}/` : ''}${group}`;

export const URL_GET_ACTIVITY_DATA_OFDAY = (
  type: string,
  id: string,
  day: string,
  group: string,
): string => `${tracking(type, id)}/data/of-day/${day}/${group}`;

export const URL_GET_ACTIVITY_DATA_OFDAYBYHOUR = (
  type: string,
  id: string,
  day: string,
  group = 'by-hour',
): string => URL_GET_ACTIVITY_DATA_OFDAY(type, id, day, group);

export const URL_GET_ACTIVITY_DATA_OFWEEKBYDAY = (type: string, id: string, day: string): string =>
  `${tracking(type, id)}/data/of-week/${day}/by-day`;

export const URL_GET_ACTIVITY_DATA_OFMONTH_BYDAY = (
  type: string,
  id: string,
  month: string,
): string => URL_GET_ACTIVITY_DATA_OFMONTH(type, id, month);

type SleepPeriod = 'of-day' | 'of-week' | 'of-month';

/** The date is the day, a week's first day, or the month. */
export const URL_GET_SLEEP_SUMMARY = (id: string, period: SleepPeriod, date: string): string =>
  `${sleep(id)}/summary/${period}/${date}`;

export const URL_GET_SLEEP_DATA = (id: string, period: SleepPeriod, date: string): string =>
  `${sleep(id)}/data/${period}/${date}`;

/** The type in any of its forms. */
function goals(id: string, type: string | number): string {
  const known = ACTTYPE_OBJ_SINGLE(type);
  return `${known === SLEEP ? sleep(id) : tracking(String(known?.KEY), id)}/goals`;
}

export const URL_PUT_GOALS = (id: string, type: string | number, day: string): string =>
  `${goals(id, type)}/of-day/${day}`;

export const URL_GET_GOALS = (id: string, type: string | number, month: string): string =>
  `${goals(id, type)}/of-month/${month}`;

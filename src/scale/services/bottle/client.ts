/*
 * Builds the requests of the bottle's service and leaves state to its callers. Paths start at the
 * account and have each segment encoded; reads carry the unit as their query. Most functions hand
 * back the raw answer for the caller to judge by its code, while the last-drink and notification
 * calls turn it into a value or false.
 */
import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import { DATE_FORMAT_DAY, DATE_FORMAT_MONTH, DATE_FORMAT_STDSSSZ } from '@/app/config/dateFormats';
import { fieldsOf } from '@/app/net/fieldsOf';
import { request, type RequestResult } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import type { EbroltIntake } from '@/app/store/types/ebrolt';
import type { PairingBody } from '@/app/store/types/WearableDevice';

// Agreed names, all that follows: the bottle has no pages.

export enum Period {
  DAY = 1,
  WEEK,
  MONTH,
}

const periods: Record<number, string> = { [Period.WEEK]: 'of-week', [Period.MONTH]: 'of-month' };
/**
 * A day, and any number that isn't listed, falls back to "of-day".
 */
const periodOf = (type: Period) => periods[type] ?? 'of-day';

const needToken = true;
const { loading } = AppActions;

/**
 * An empty segment is kept and leaves a trailing slash: a history that isn't by day ends in
 * "of-day/2024-03-09/".
 */
const path = (accountId: string, ...more: string[]) =>
  `/v2/bottle/${[accountId, ...more].map(encodeURIComponent).join('/')}`;

const read = (to: string, unit: string) => request.get(to, { needToken, body: { unit } });

export const pairEbrolt = (accountId: string, body: PairingBody): Promise<RequestResult> =>
  request.post(`/v2/pairing/${encodeURIComponent(accountId)}/devices`, { needToken, body });

/** Nothing without a date. */
export const api_getHistoryDrink = async (
  accountId: string,
  date: string,
  unit = 'ml',
  type = Period.DAY,
  byDay = false,
): Promise<RequestResult | undefined> =>
  date
    ? read(path(accountId, 'data', periodOf(type), date, byDay ? 'by-day' : ''), unit)
    : undefined;

export function getBottleGoals(accountId: string, date: string, type = Period.MONTH, unit = 'ml') {
  // A month is asked for by "YYYY-MM", so "2024-03-09" is cut to "2024-03"; other periods keep the
  // full date.
  const key = type === Period.MONTH ? date.slice(0, 7) : date;
  return read(path(accountId, 'goals', periodOf(type), key), unit);
}

/**
 * The path names the day and the body carries the full time. The value must already be in the
 * given unit, as nothing is converted here.
 */
export const setBottleGoals = (accountId: string, time: ConfigType, unit = 'ml', value: number) =>
  request.put(path(accountId, 'goals', 'of-day', dayjs(time).format(DATE_FORMAT_DAY)), {
    needToken,
    body: { unit, value, datetime: dayjs(time).format(DATE_FORMAT_STDSSSZ) },
  });

/**
 * The unit is fixed, so the values have to be in millilitres.
 */
export const api_uploadDrinkRecoder = (accountId: string, data: EbroltIntake[]) =>
  request.post(path(accountId, 'data'), { needToken, body: { unit: 'ml', data } });

/**
 * The service takes a list here as well, so the one record is wrapped.
 */
export const api_updateDrinkRecoder = (accountId: string, id: string, record: EbroltIntake) =>
  request.put(path(accountId, 'data', id), { needToken, body: { unit: 'ml', data: [record] } });

export const api_deleteDrinkRecoder = (accountId: string, id: string) =>
  request.del(path(accountId, 'data', id), { needToken });

/**
 * False covers a failed request and an answer without a date alike, so a caller can't tell the two
 * apart.
 */
export async function api_getMostRecentPostedDatetime(accountId: string): Promise<Dayjs | false> {
  const { code, body } = await request.get(path(accountId, 'data', 'last'), { needToken });
  const { datetime } = fieldsOf(body);
  return code === 200 && typeof datetime === 'string' && dayjs(datetime);
}

export function api_getGoalDetails(
  accountId: string,
  time: ConfigType,
  type = Period.WEEK,
  unit = 'ml',
) {
  // The key's form has to fit the period: a month for "of-month", a full day for a week or a day.
  const key = dayjs(time).format(type === Period.MONTH ? DATE_FORMAT_MONTH : DATE_FORMAT_DAY);
  return read(path(accountId, 'data', periodOf(type), key), unit);
}

export const api_uploadSevenDaysSteps = (accountId: string, data: unknown[]) =>
  request.put(path(accountId, 'apple-health', 'step'), { needToken, body: { data } });

export async function api_save_bottle_notification(accountId: string, settings: object) {
  const options = { needToken, loading, body: { ...settings } };
  return (await request.put(path(accountId, 'notifications'), options)).code === 204;
}

/**
 * The settings, or false for an answer other than 200.
 */
export async function api_get_bottle_notification(accountId: string) {
  const answer = await request.get(path(accountId, 'notifications'), { needToken, loading });
  return answer.code === 200 && fieldsOf(answer.body);
}

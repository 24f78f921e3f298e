import { ACTTYPE_OBJ, DATETYPE } from '@/app/config/activityTypes';
import { DATE_FORMAT_MONTH } from '@/app/config/dateFormats';
import { UIHomeDataCacheORM } from '@/app/db/accessors/UIHomeDataCacheORM';
import { URL_GET_SLEEP_SUMMARY } from '../constants/trackingPaths';
import type { Span } from '../periods/spanOf';
import { currentUnit } from '../units/currentUnit';
import {
  localLatestTimestampOfType,
  updateLocalLatestTimestampIfNeed,
} from '../uploads/latestDates';
import { keepDays } from './keepDays';
import { mayHaveChanged } from './mayHaveChanged';
import { readDays } from './periodUnread';
import { asHours, secondsAsleep, type SleepStages } from './secondsAsleep';

const { KEY } = ACTTYPE_OBJ.SLEEP;

interface DaySleep {
  day: string;
  summary?: SleepStages;
}

/** Brings what the service knows of the period's sleep to the phone, if it may be new. Answers the read's key. */
export async function fetchSleep(appId: string, span: Span): Promise<string[]> {
  await updateLocalLatestTimestampIfNeed(true);
  // Taken before the service is asked: an upload that ends meanwhile may be missing in the answer.
  const latest = localLatestTimestampOfType(KEY, true, appId);
  const kept = UIHomeDataCacheORM.UIHDCFind(appId, span.kind, span.key, KEY)?.first;
  if (!mayHaveChanged(kept, span, latest)) return [];

  const isWeek = span.kind === DATETYPE.WEEK;
  const scope = isWeek ? 'of-week' : 'of-month';
  const date = isWeek ? span.key : span.key.slice(0, DATE_FORMAT_MONTH.length);
  const path = URL_GET_SLEEP_SUMMARY(appId, scope, date);
  const key = `FETCH_HOME_SLEEP_HEADER_${date}${scope} ${span.kind} ${appId}`;
  const read = await readDays<DaySleep>(key, path, appId);
  if (!read) return [key];

  const days = read.days.map(({ day, summary }) => ({
    date: day,
    value: secondsAsleep(summary),
  }));
  const total = { date: span.key, value: days.reduce((all, { value }) => all + value, 0) };
  keepDays(
    { appId, dateType: span.kind, dataType: KEY, LLTS: latest, unit: currentUnit.unitInt() },
    span.kind === DATETYPE.DAY ? days : [total],
  );
  return [key];
}

/** Hours of sleep in the period, as the phone knows them. */
export function composeSleep(appId: string, { kind, key }: Span): number {
  const kept = UIHomeDataCacheORM.UIHDCFind(appId, kind, key, KEY)?.first;
  return asHours(kept?.value ?? 0);
}

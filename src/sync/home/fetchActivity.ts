import dayjs from 'dayjs';
import {
  activities,
  DATETYPE,
  isMeasured,
  sampledNames,
  type ActivityKey,
} from '@/app/config/activityTypes';
import { DATE_FORMAT_MONTH } from '@/app/config/dateFormats';
import { UIHomeDataCacheORM } from '@/app/db/accessors/UIHomeDataCacheORM';
import { isBeDashel2 } from '@/device/products';
import { URL_GET_ACTIVITY_DATA_OFMONTH } from '../constants/trackingPaths';
import { isToday } from '../periods/needUpdateBle';
import type { Span } from '../periods/spanOf';
import { currentUnit } from '../units/currentUnit';
import {
  latestDateIn,
  localLatestTimestampOfType,
  updateLocalLatestTimestampIfNeed,
  updteLocalLatestTimestampWithValue,
} from '../uploads/latestDates';
import { keepDays } from './keepDays';
import { mayHaveChanged } from './mayHaveChanged';
import type { Owner } from './owner';
import { readDays } from './periodUnread';

const types = sampledNames.map((name) => activities[name].KEY);

/** The month's row: it tells that the month was read for the month view, and is no value. */
const MONTH_READ = -1;

interface DayValue {
  day: string;
  value?: number | null;
  last?: number | null;
}

async function readMonth(
  appId: string,
  type: ActivityKey,
  month: string,
  span: Span,
): Promise<string> {
  const known = localLatestTimestampOfType(type, true, appId);
  const path = URL_GET_ACTIVITY_DATA_OFMONTH(type, appId, month);
  // Each kind of period keeps its own rows, so that each has to be answered.
  const key = `FETCH_HOME_HEADER_${type}_${month}by-day ${span.kind} ${appId}`;
  const read = await readDays<DayValue>(key, path, appId);
  if (!read) return key;

  const latest = latestDateIn(read.body);
  // An upload that ended meanwhile knows a later date.
  if (latest && localLatestTimestampOfType(type, true, appId) === known)
    updteLocalLatestTimestampWithValue(appId, type, latest);

  const isLast = span.kind === DATETYPE.DAY && isMeasured(type);
  const days = read.days.map(({ day, value, last }) => ({
    date: day,
    value: (isLast ? last : value) ?? 0,
  }));
  if (span.kind === DATETYPE.MONTH) days.push({ date: month, value: MONTH_READ });
  const LLTS = latest?.getTime() ?? known;
  const unit = currentUnit.unitInt();
  keepDays({ appId, dateType: span.kind, dataType: type, LLTS, unit }, days);
  return key;
}

async function readType(appId: string, type: ActivityKey, span: Span): Promise<string[]> {
  const latest = localLatestTimestampOfType(type, true, appId);
  // A week may lie in two months, of which one couldn't be read the last time.
  const ends = span.kind === DATETYPE.WEEK ? [span.key, span.days.at(-1)] : [span.key];
  const isKnown = ends.every((date) => {
    const kept = UIHomeDataCacheORM.UIHDCFind(appId, span.kind, date, type)?.first;
    return !mayHaveChanged(kept, span, latest);
  });
  if (isKnown) return [];
  const months = new Set(
    [span.start, span.end - 1].map((time) => dayjs(time).format(DATE_FORMAT_MONTH)),
  );
  return Promise.all([...months].map((month) => readMonth(appId, type, month, span)));
}

/** Brings what the service knows of the period's activities to the phone, as far as it may be new. Answers the reads' keys. */
export async function fetchActivity({ appId, deviceType }: Owner, span: Span): Promise<string[]> {
  await updateLocalLatestTimestampIfNeed();
  // These watches tell today's values themselves.
  if (isBeDashel2(deviceType) && isToday([span.start], span.kind)) return [];
  return (await Promise.all(types.map((type) => readType(appId, type, span)))).flat();
}

/*
 * Fetches one activity's values for a period from the service, stores them in the phone's database
 * and answers with what the database then holds. The span decides the path, the entries of the
 * answer become one Series, and that Series is kept as text. The result is read back from the
 * database and not taken from the answer, so an answer without entries still gives what an earlier
 * one left there. An answer that can't be read leaves the stored row as it was.
 */
import { ACTTYPE_OBJ, DATETYPE, type ActivityKey, type DateType } from '@/app/config/activityTypes';
import { UIDetailDataCacheORM } from '@/app/db/accessors/UIDetailDataCacheORM';
import { FileLogger } from '@/app/log/FileLogger';
import { ReqeustTool } from '@/app/net/ReqeustTool';
import { numToFloat } from '@/app/utils/numbers/rounding';
import {
  URL_GET_ACTIVITY_DATA_OFDAYBYHOUR,
  URL_GET_ACTIVITY_DATA_OFMONTH_BYDAY,
  URL_GET_ACTIVITY_DATA_OFWEEKBYDAY,
} from '../constants/trackingPaths';
import type { Span } from '../periods/spanOf';
import { currentUnit } from '../units/currentUnit';
import { entriesIn } from './entriesIn';
import { readSeries, writeSeries, type Series } from './series';

const { HEARTRATE, BODY_TEMPERATURE } = ACTTYPE_OBJ;

interface Answered {
  day: string;
  /** Of a day, by its hours or its five minutes. */
  values?: (number | null)[];
  value?: number | null;
  min?: number | null;
  max?: number | null;
}

function pathOf(appId: string, type: ActivityKey, { kind, key }: Span): string {
  if (kind === DATETYPE.WEEK) return URL_GET_ACTIVITY_DATA_OFWEEKBYDAY(type, appId, key);
  if (kind === DATETYPE.MONTH) return URL_GET_ACTIVITY_DATA_OFMONTH_BYDAY(type, appId, key);
  const isMeasured = type === HEARTRATE.KEY || type === BODY_TEMPERATURE.KEY;
  const group = isMeasured ? 'by-5-minutes' : 'by-hour';
  return URL_GET_ACTIVITY_DATA_OFDAYBYHOUR(type, appId, key, group);
}

type Values = readonly (number | null | undefined)[];

/** The smallest or the largest of those that are there. */
function limit(of: typeof Math.min, values: Values): number | null {
  // Gaps drop out but a zero counts. With no number left the result is null, as Math.min() of
  // nothing would be Infinity.
  const numbers = values.filter((value) => typeof value === 'number');
  return numbers.length ? of(...numbers) : null;
}

function seriesIn(answered: readonly Answered[], type: ActivityKey, kind: DateType): Series {
  const isDay = kind === DATETYPE.DAY;
  // A day comes as one entry with a list inside, a longer period as an entry for each day. A day
  // without a value becomes null and keeps its place in the order.
  const values = isDay ? (answered[0]?.values ?? []) : answered.map(({ value }) => value ?? null);
  // Of a day's temperatures the service only tells each.
  const degrees =
    isDay && type === BODY_TEMPERATURE.KEY
      ? values.map((value) => value && numToFloat(value, 1))
      : undefined;
  return {
    values,
    min: limit(Math.min, degrees ?? answered.map(({ min }) => min)),
    max: limit(Math.max, degrees ?? answered.map(({ max }) => max)),
  };
}

/** The period's values from the service: null when it can't be read, nothing when it has none and never had. */
export async function fetchSeries(
  appId: string,
  type: ActivityKey,
  span: Span,
): Promise<Series | null | undefined> {
  const answer = await ReqeustTool.init('get', pathOf(appId, type, span), appId).do();
  const entries = entriesIn<Answered>(answer);
  if (!entries) {
    FileLogger.log(`Fetch-summary-show-reuslt error: ${answer.code}`);
    return null;
  }
  const [first] = entries;
  if (first) {
    const values = writeSeries(seriesIn(entries, type, span.kind));
    // The first day is cut to the length of the key: for a key of seven characters, "2024-03-05"
    // becomes "2024-03". The lookup below uses the key itself, so it finds this row when the two
    // agree.
    const date = first.day.slice(0, span.key.length);
    const unit = currentUnit.unitInt();
    UIDetailDataCacheORM.UIDDCUpdate(appId, span.kind, date, type, values, 0, unit);
  }
  const kept = UIDetailDataCacheORM.UIDDCFind(appId, span.kind, span.key, type);
  return kept && readSeries(kept.values);
}

import { ACTTYPE_OBJ, DATETYPE } from '@/app/config/activityTypes';
import { UIDetailDataCacheORM } from '@/app/db/accessors/UIDetailDataCacheORM';
import { HttpNoRepeatRequest } from '@/app/net/HttpNoRepeatRequest';
import { URL_GET_SLEEP_DATA } from '../constants/trackingPaths';
import type { SleepStages } from '../home/secondsAsleep';
import type { Span } from '../periods/spanOf';
import { currentUnit } from '../units/currentUnit';
import { localLatestTimestampOfType } from '../uploads/latestDates';
import { entriesIn } from './entriesIn';
import type { ServiceState } from './sleepPoints';

const { KEY } = ACTTYPE_OBJ.SLEEP;
const REPEATED = 10_000;

const scopes = {
  [DATETYPE.DAY]: 'of-day',
  [DATETYPE.WEEK]: 'of-week',
  [DATETYPE.MONTH]: 'of-month',
} as const;

export interface Night {
  /** On which it ended, "YYYY-MM-DD". */
  day: string;
  summary?: SleepStages;
  values?: ServiceState[];
}

/** Whether the phone has all that the service may know of the period. */
function isKnown(appId: string, { kind, key, end }: Span): boolean {
  const kept = UIDetailDataCacheORM.UIDDCFind(appId, kind, key, KEY);
  return kept !== undefined && kept.LLTS >= end;
}

/** Answers how the reading went. */
async function read(appId: string, span: Span): Promise<'done' | 'failed' | 'runs already'> {
  // Taken before the service is asked: an upload that ends meanwhile may be missing in the answer.
  const LLTS = localLatestTimestampOfType(KEY, true, appId);
  const path = URL_GET_SLEEP_DATA(appId, scopes[span.kind], span.key);
  const answer = await HttpNoRepeatRequest.REQUEST(path, 'get', path, appId);
  if (answer.code === REPEATED) return 'runs already';
  const nights = entriesIn<Night>(answer);
  if (!nights) return 'failed';

  const common = { appId, dataType: KEY, LLTS, unit: currentUnit.unitInt() };
  const rows = nights.map(({ day, summary, values }) => ({
    ...common,
    dateType: DATETYPE.DAY as string,
    date: day,
    value: JSON.stringify({ summary, values }),
  }));
  if (span.kind !== DATETYPE.DAY)
    rows.push({ ...common, dateType: span.kind, date: span.key, value: 'come from day' });
  UIDetailDataCacheORM.UIDDCUpdateValues(rows);
  return 'done';
}

/** The period's nights in their order: null when they can't be read, nothing while they are being read already. */
export async function fetchNights(appId: string, span: Span): Promise<Night[] | null | undefined> {
  const ended = isKnown(appId, span) ? 'done' : await read(appId, span);
  if (ended === 'runs already') return undefined;
  const nights = UIDetailDataCacheORM.UIDDCFindMore(appId, KEY, DATETYPE.DAY, span.days).rows.map(
    ({ date, values }): Night => ({ ...(JSON.parse(values) as Omit<Night, 'day'>), day: date }),
  );
  if (ended === 'failed' && nights.length === 0) return null;
  return nights.sort((one, other) => (one.day < other.day ? -1 : 1));
}

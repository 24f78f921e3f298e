import dayjs from 'dayjs';
import { DATETYPE, type DateType, type GoalKey } from '@/app/config/activityTypes';
import { DATE_FORMAT_MONTH } from '@/app/config/dateFormats';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { UIDetailDataCacheORM } from '@/app/db/accessors/UIDetailDataCacheORM';
import { fieldsOf, recordsIn } from '@/app/net/fieldsOf';
import { request } from '@/app/net/request';
import { verdictOfList, type Verdict } from '@/app/net/verdict';
import { signedInId } from '@/app/store/signedIn';
import type { DateValue } from '@/app/utils/dates/reading';
import { URL_GET_GOALS } from '../constants/trackingPaths';
import { spanOf, type Span } from '../periods/spanOf';
import { currentUnit } from '../units/currentUnit';
import { convertUnit, localGoal, reverseUnit } from './goalUnits';
import { goalsKey } from './submitGoals';

const WEEK = 7;

interface DayGoal {
  day: string;
  value?: number | null;
}

/** The goal of each day of the month, or why there are none. Each holds until the next. */
export async function goalsOfMonth(
  appId: string,
  key: GoalKey,
  month: string,
): Promise<DayGoal[] | Exclude<Verdict, 'done'>> {
  const answer = await request.get(URL_GET_GOALS(appId, key, month), { needToken: appId });
  const verdict = verdictOfList(answer);
  if (verdict !== 'done') return verdict;
  if (answer.code !== 200) return [];
  return recordsIn<DayGoal>(fieldsOf(answer.body).data, 'day') ?? 'later';
}

async function readMonth(appId: string, key: GoalKey, month: string): Promise<boolean> {
  const goals = await goalsOfMonth(appId, key, month);
  if (typeof goals === 'string') return false;
  UIDetailDataCacheORM.UIDDCUpdateValues(
    goals.map(({ day, value }) => ({
      appId,
      dateType: DATETYPE.DAY,
      date: day,
      dataType: goalsKey(key),
      value: String(value ?? 0),
      unit: currentUnit.unitInt(),
    })),
  );
  return true;
}

/** Reads the goals of each day of the months that the period touches, and notes that they are known. */
export async function fetchGoals(key: GoalKey, kind: DateType, date: DateValue): Promise<void> {
  const appId = signedInId();
  if (!appId) return;
  const first = dayjs(date);
  const months = new Set([first.format(DATE_FORMAT_MONTH)]);
  if (kind === DATETYPE.WEEK) months.add(first.add(WEEK, 'day').format(DATE_FORMAT_MONTH));
  const read = await Promise.all([...months].map((month) => readMonth(appId, key, month)));
  if (kind === DATETYPE.DAY || read.includes(false)) return;
  const note = 'Value will calculate by day.';
  const unit = currentUnit.unitInt();
  const { key: period } = spanOf([date], kind);
  UIDetailDataCacheORM.UIDDCUpdate(appId, kind, period, goalsKey(key), note, 0, unit);
}

/** Whether a goal was sent since the period's goals were last read, or none ever from here. */
function isOutdated(appId: string, key: GoalKey, span: Span): boolean {
  const sent = GlobalStatusCacheORM.GSCFindMore(appId, [goalsKey(key)]).first;
  const known = UIDetailDataCacheORM.UIDDCFind(appId, span.kind, span.key, goalsKey(key));
  return !sent || sent.createTime > (known?.createTime ?? 0);
}

/** What the service has as the goals of these days. */
async function dayGoals(key: GoalKey, span: Span): Promise<number[]> {
  const appId = signedInId();
  if (!appId) return [];
  if (isOutdated(appId, key, span)) await fetchGoals(key, span.kind, span.start);
  const days = UIDetailDataCacheORM.UIDDCFindMore(appId, goalsKey(key), DATETYPE.DAY, span.days);
  return days.rows.map(({ values }) => parseInt(values, 10) || 0);
}

/** The goal for the whole period that begins on the date, in display units. */
export async function extractGoals(key: GoalKey, kind: DateType, date: DateValue): Promise<number> {
  const span = spanOf([date], kind);
  const goals = await dayGoals(key, span);
  const total = goals.reduce((all, goal) => all + goal, 0);
  // Days that couldn't be read have the present goal.
  const unread = (span.days.length - goals.length) * convertUnit(localGoal(key), key);
  const goal = total > 0 ? reverseUnit(total + unread, key) : 0;
  return goal || (localGoal(key) / (key === 'sleep' ? 3600 : 1)) * span.days.length;
}

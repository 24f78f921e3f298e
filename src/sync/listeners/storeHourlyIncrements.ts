import { activities, activityNames } from '@/app/config/activityTypes';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { GlobalStatusCacheSchema as Status } from '@/app/db/schemas';
import { earlierUser } from '@/app/store/olderVersion';
import type { StepData } from '@/device/contract/activity';
import { uploadedUntil } from './records';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const KEPT = 30 * 24 * HOUR;
/** What keeps two samples of one minute apart. */
const APART = 10;

const types = ['step', 'calorie', 'distance'] as const;

interface Increment {
  dataType: (typeof types)[number];
  value: number;
  /** In ms. */
  date: number;
}

/** What one watch has told of each hour, by its beginning in ms. */
type Told = Record<string, Record<Increment['dataType'], number>>;

const keyOf = (watch: string) => `HOURS_${watch}` as const;

/** Noted for nobody's account: whoever wears the watch next, it has told this already. */
const statusOf = (watch: string, told: Told) => ({
  appId: '',
  key: keyOf(watch),
  valueStr: JSON.stringify(told),
});

/** An older version noted it for each account: the one that the watch told last knows most. */
const notedOf = (watch: string) =>
  GlobalStatusCacheORM.GSCFindMore(null, [keyOf(watch)]).sorted(Status.dateMS, 'descending').first;

const nothing = () => ({ step: 0, calorie: 0, distance: 0 });

/** An older version noted nothing of what it didn't know. */
const readTold = (text: string): Told =>
  Object.fromEntries(
    Object.entries(JSON.parse(text) as Told).map(([hour, told]) => [
      hour,
      { ...nothing(), ...told },
    ]),
  );

/** The samples that stand in the hour, whichever watch they come from. */
const samplesIn = (owner: string, type: Increment['dataType'], hour: number) =>
  ActivityHistoryORM.findByAppId(owner, type, hour - 1, hour + HOUR - 1).rows;

/** Of hours before the app kept this, all that is stored. */
function toldBefore(records: readonly StepData[]): Told {
  const earlier = earlierUser();
  const sum = (type: Increment['dataType'], hour: number) =>
    samplesIn(earlier?.account ?? '', type, hour).reduce((total, { value }) => total + value, 0);
  return Object.fromEntries(
    records.flatMap(({ date }) => {
      const hour = Date.parse(date);
      if (!earlier || hour > earlier.until) return [];
      const told = {
        step: sum('step', hour),
        calorie: sum('calorie', hour),
        distance: sum('distance', hour),
      };
      return [[hour, told]];
    }),
  );
}

/** The first sample of an hour stands at its start, each later one after those before it. */
function timeAfter(last: number, hour: number, now: number): number {
  if (last < hour) return hour;
  const minutes = Math.floor((now - hour) / MINUTE);
  const isNow = minutes >= 0 && minutes < 60;
  const time = Math.max(last, isNow ? hour + minutes * MINUTE : 0) + APART;
  return Math.min(time, hour + HOUR - 1);
}

/** The record with its new part alone; its active time in proportion. */
function newPart(record: StepData, increments: readonly Increment[]): StepData {
  const part = nothing();
  for (const { dataType, value } of increments) part[dataType] = value;
  const date = new Date(increments.at(-1)?.date ?? record.date).toISOString();
  const duration = record.step ? Math.round((record.duration * part.step) / record.step) : 0;
  return { ...part, date, duration };
}

/**
 * Stores what a watch tells as totals of whole hours, which come again and grow: of each only what it hasn't told yet.
 * Answers the new parts.
 */
export function storeHourlyIncrements(
  owner: string,
  watch: string,
  records: readonly StepData[],
): StepData[] {
  const now = Date.now();
  const noted = notedOf(watch);
  const told = noted ? readTold(noted.valueStr) : toldBefore(records);
  const found: Increment[] = [];
  const newParts: StepData[] = [];

  for (const record of records) {
    const hour = Date.parse(record.date);
    const isNoted = hour in told;
    const known = (told[hour] ??= nothing());
    // Carried into or out of a zone of half hours, a watch tells the same again in hours that begin elsewhere.
    const shifted = Object.entries(told).filter(
      ([begin]) => Number(begin) !== hour && Math.abs(Number(begin) - hour) < HOUR,
    );
    const increments = types.flatMap((dataType) => {
      for (const [, other] of shifted) {
        const again = Math.max(0, Math.min(other[dataType], record[dataType] - known[dataType]));
        other[dataType] -= again;
        known[dataType] += again;
      }
      const value = record[dataType] - known[dataType];
      if (value <= 0) return [];
      known[dataType] = record[dataType];
      const stored = [
        ...samplesIn(owner, dataType, hour).map(({ milliseconds }) => milliseconds),
        ...found.filter((one) => one.dataType === dataType).map(({ date }) => date),
        // Of an hour that isn't noted, another phone may have uploaded a part: after that, it would go out once more.
        isNoted ? uploadedUntil(owner, dataType) : 0,
      ].filter((time) => time < hour + HOUR);
      return [{ dataType, value, date: timeAfter(Math.max(...stored), hour, now) }];
    });
    found.push(...increments);
    if (increments.length > 0) newParts.push(newPart(record, increments));
  }
  const kept = Object.entries(told).filter(([hour]) => Number(hour) > now - KEPT);
  ActivityHistoryORM.AHInsert(owner, found, statusOf(watch, Object.fromEntries(kept)));
  return newParts;
}

/**
 * After a reset, the watch counts its hours from 0 again. What is uploaded goes, but for the current hour's: after that, the
 * next watch tells its own. What waits for its upload stays.
 */
export function countHoursAnew(owner: string, watch: string): void {
  const hour = new Date().setMinutes(0, 0, 0);
  for (const name of activityNames) {
    const { KEY } = activities[name];
    const until = Math.min(uploadedUntil(owner, KEY), hour - 1);
    if (until > 0)
      ActivityHistoryORM.delete(ActivityHistoryORM.findByAppId(owner, KEY, null, until));
  }
  ActivityHistoryORM.AHInsert(owner, [], statusOf(watch, { [hour]: nothing() }));
}

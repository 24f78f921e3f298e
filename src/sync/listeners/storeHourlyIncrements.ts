import { ACTTYPE_OBJ } from '@/app/config/activityTypes';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import type { StepData } from '@/device/contract/activity';
import { uploadedUntil } from './records';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
/** What keeps two samples of one minute apart. */
const APART = 10;

/** A sample of this value is never sent. After it the watch counted its hour from 0 again. */
const NEW_COUNT = 0;

const types = ['step', 'calorie', 'distance'] as const;

interface Increment {
  dataType: (typeof types)[number];
  value: number;
  /** In ms. */
  date: number;
}

/** The first sample of an hour stands at its start, each later one after those before it. */
function timeAfter(last: number | undefined, hour: number, now: number): number {
  if (last === undefined) return hour;
  const minutes = Math.floor((now - hour) / MINUTE);
  const isNow = minutes >= 0 && minutes < 60;
  const time = Math.max(last, isNow ? hour + minutes * MINUTE : 0) + APART;
  return Math.min(time, hour + HOUR - 1);
}

/** The record with its new part alone; its active time in proportion. */
function newPart(record: StepData, increments: readonly Increment[]): StepData {
  const part = { step: 0, calorie: 0, distance: 0 };
  for (const { dataType, value } of increments) part[dataType] = value;
  const date = new Date(increments.at(-1)?.date ?? record.date).toISOString();
  const duration = record.step ? Math.round((record.duration * part.step) / record.step) : 0;
  return { ...part, date, duration };
}

/**
 * Stores what a watch tells as totals of whole hours, which come again and grow: of each only what isn't stored yet.
 * Answers the new parts.
 */
export function storeHourlyIncrements(owner: string, records: readonly StepData[]): StepData[] {
  const now = Date.now();
  const found: Increment[] = [];
  const newParts: StepData[] = [];

  for (const record of records) {
    const hour = Date.parse(record.date);
    const end = hour + HOUR;
    const increments = types.flatMap((dataType) => {
      const stored = ActivityHistoryORM.findByAppId(owner, dataType, hour - 1, end - 1).rows;
      const known = [
        ...stored.map(({ value, milliseconds }) => ({ value, date: milliseconds })),
        ...found.filter((one) => one.dataType === dataType && one.date >= hour && one.date < end),
      ];
      const counted = known.slice(known.findLastIndex(({ value }) => value === NEW_COUNT) + 1);
      const value = record[dataType] - counted.reduce((sum, sample) => sum + sample.value, 0);
      return value > 0 ? [{ dataType, value, date: timeAfter(known.at(-1)?.date, hour, now) }] : [];
    });
    found.push(...increments);
    if (increments.length > 0) newParts.push(newPart(record, increments));
  }
  ActivityHistoryORM.AHInsert(owner, found);
  return newParts;
}

/**
 * After a reset of such a watch: what is uploaded goes, and what waits for its upload stays. The hour's next total is new
 * as a whole, and stands after both.
 */
export function countHoursAnew(owner: string): void {
  const marks = types.map((dataType) => {
    const last = ActivityHistoryORM.findByAppId(owner, dataType).rows.at(-1)?.milliseconds ?? 0;
    return { dataType, value: NEW_COUNT, date: Math.max(last, uploadedUntil(owner, dataType)) };
  });
  for (const { KEY } of Object.values(ACTTYPE_OBJ)) {
    const uploaded = uploadedUntil(owner, KEY);
    if (uploaded)
      ActivityHistoryORM.delete(ActivityHistoryORM.findByAppId(owner, KEY, null, uploaded));
  }
  ActivityHistoryORM.AHInsert(
    owner,
    marks.filter(({ date }) => date > 0),
  );
}

import { ACTTYPE_OBJ, DATETYPE } from '@/app/config/activityTypes';
import { ActivityHistoryORM, AppDatabase } from '@/app/db';
import { prepareDatabase } from '@/platform/storage/sqlite';
import { composeActivity } from '@/sync/home/composeActivity';
import { keepDays } from '@/sync/home/keepDays';
import { spanOf } from '@/sync/periods/spanOf';
import { newPhone } from '../sim/testing/phone';
import { median } from './support/median.mjs';

const ROUNDS = 21;
const RECORDS_A_DAY = 288;
const DAY_MS = 86_400_000;
const END = new Date(2025, 11, 31, 20).getTime();
const appId = 'robin';
const types = Object.values(ACTTYPE_OBJ).filter(({ KEY }) => KEY !== 'sleep');

/** A watch that reports every five minutes: each record holds four samples. */
function store(days: number): void {
  newPhone();
  AppDatabase.open();
  for (let day = days; day > 0; day -= 1) {
    const records = Array.from({ length: RECORDS_A_DAY }, (_, at) => ({
      step: at % 90,
      distance: at % 70,
      calorie: at % 3000,
      duration: 60,
      date: new Date(END - day * DAY_MS + (at + 1) * (DAY_MS / RECORDS_A_DAY)),
    }));
    ActivityHistoryORM.batchInsert(records, appId);
  }
}

/** The service has everything but the last six hours, and was read for each month. */
function readFromService(days: number): void {
  const LLTS = END - 6 * 3_600_000;
  for (let date = END - days * DAY_MS; date < END + 31 * DAY_MS; date += 28 * DAY_MS)
    for (const dateType of Object.values(DATETYPE))
      for (const { KEY } of types) {
        const dates = spanOf([date], DATETYPE.MONTH).days;
        keepDays(
          { appId, dateType, dataType: KEY, LLTS },
          dates.map((day) => ({ date: day, value: 5000 })),
        );
      }
}

function compose(): number {
  const times = Array.from({ length: ROUNDS }, () => {
    const begun = performance.now();
    composeActivity({ appId, deviceType: 'halvo' }, spanOf([END], DATETYPE.MONTH));
    return performance.now() - begun;
  });
  return Number(median(times).toFixed(1));
}

const row = (name: string, value: number) => ({
  name,
  value,
  target: 50,
  unit: 'ms',
  ok: value <= 50,
});

export async function measureMonth() {
  newPhone();
  await prepareDatabase();
  const rows = [];
  for (const days of [30, 360]) {
    store(days);
    const unread = compose();
    readFromService(days);
    const name = `composing the month view, ${days} days in the database`;
    rows.push(row(name, compose()));
    rows.push(row(`${name}, nothing of it at the service`, unread));
  }
  return rows;
}

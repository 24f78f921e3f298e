import { eq } from 'drizzle-orm';
import type { ActivityId } from '@/app/config/activityTypes';
import type { SqliteDatabase } from '@/platform/storage/SqliteDatabase';
import { isRefusedWrite } from './isRefusedWrite';
import { layTables } from './layTables';
import { newSample } from './newSample';
import { OpenDatabase } from './OpenDatabase';
import {
  ACTIVITYHISTORY_SCHEMAV2,
  HRATEHISTORY_SCHEMA,
  HrateHistorySchema,
  STEPHISTORY_SCHEMA,
  StepHistorySchema,
  UI_DETAILDATACACHE_SCHEMA,
  UI_HOMEDATACACHE_SCHEMA,
  WATCHFACE_SCHEMA,
  type NewRecord,
} from './schemas';
import {
  SCHEMA_VERSION_53,
  SCHEMA_VERSION_73,
  SCHEMA_VERSION_74,
  SCHEMA_VERSION_76,
} from './versions';

/** Makes a new database, or turns a stored one into the present version; a failure leaves it as it was. */
export function bringUpToDate(sqlite: SqliteDatabase): void {
  const check = sqlite.all('pragma quick_check(1)')[0]?.[0];
  if (check !== 'ok') throw new Error(`The database is damaged: ${check}`);
  const stored = Number(sqlite.all('pragma user_version')[0]?.[0]);
  if (stored > SCHEMA_VERSION_76) throw new Error(`The database is of a later version: ${stored}`);
  if (stored === SCHEMA_VERSION_76) return;

  const database = new OpenDatabase(sqlite);
  database.write(() => {
    layTables(sqlite);
    // The first faces that could be saved were all made for one watch.
    if (stored < SCHEMA_VERSION_53)
      database.change(database.records(WATCHFACE_SCHEMA), { deviceType: 'halvo' });
    if (stored < SCHEMA_VERSION_73)
      database.change(database.records(STEPHISTORY_SCHEMA), { uploaded: 0 });
    if (stored < SCHEMA_VERSION_74) convertFirstFormat(database);
    database.change(database.records(UI_HOMEDATACACHE_SCHEMA), { unit: 0 });
    database.change(database.records(UI_DETAILDATACACHE_SCHEMA), { unit: 0 });
    sqlite.run(`pragma user_version = ${SCHEMA_VERSION_76}`);
  });
}

/** A record that can't be converted ends the conversion; the old records stay where they are. */
function convertFirstFormat(database: OpenDatabase): void {
  try {
    database.create(ACTIVITYHISTORY_SCHEMAV2, firstFormatSamples(database));
  } catch (error) {
    if (isRefusedWrite(error)) throw error;
  }
}

function* firstFormatSamples(database: OpenDatabase): Iterable<NewRecord<'ActivityHistoryV2'>> {
  const sample = (
    { appId, date, createTime }: { appId: string; date: Date; createTime: number },
    dataType: ActivityId,
    value: number,
  ) => newSample(appId, dataType, value, date, createTime);

  const steps = database.records(STEPHISTORY_SCHEMA).filtered(eq(StepHistorySchema.uploaded, 0));
  for (const record of steps.sorted(StepHistorySchema.createTime, 'descending')) {
    yield sample(record, 1, record.step);
    yield sample(record, 2, record.distance);
    yield sample(record, 4, record.calorie);
    // Minutes then, seconds now.
    yield sample(record, 3, record.duration * 60);
  }
  const heartRates = database.records(HRATEHISTORY_SCHEMA);
  for (const record of heartRates.sorted(HrateHistorySchema.createTime, 'descending'))
    yield sample(record, 5, record.heartRate);
}

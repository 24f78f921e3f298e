import { eq, lt } from 'drizzle-orm';
import { uuid } from '@/app/utils/numbers/random';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { deleteGiven, type Given } from '../given';
import { toDate, type Moment } from '../moments';
import {
  COMMON_DATA_RECORDS_SCHEMA as EXPORTS,
  CommonDataRecordsSchema as Export,
} from '../schemas';

const APPLE_HEALTH = 'TarvelMeasurement_APPLE_HEALTH';
const KEPT_MS = 61 * 86_400_000;

/** A measurement of the scale; the whole of it is kept. */
export interface ScaleMeasurement {
  id: string;
  datetime: Moment;
}

/** A write that fails is dropped: the next export tries again. */
function quietly(write: () => void): void {
  try {
    write();
  } catch {
    // Left as it was.
  }
}

/** The scale's measurements on their way to Apple Health, of every account. */
export const TarvelDataRecordsORM = {
  // An agreed name without a caller here.
  TarvelDROInsert: (appId: string, measurement: ScaleMeasurement): void =>
    quietly(() => insert(appId, measurement)),

  /** Adds the measurements that aren't there yet. */
  TarvelDROUpdateValues: (appId: string, measurements?: readonly ScaleMeasurement[] | null): void =>
    quietly(() => {
      for (const measurement of measurements ?? [])
        if (TarvelDataRecordsORM.TarvelDROFind(measurement.id).length === 0)
          insert(appId, measurement);
    }),

  TarvelDROFind: (dataId?: string | null): Collection<'CommonDataRecords'> =>
    AppDatabase.queryRecords(EXPORTS).filtered(dataId ? eq(Export.dataId, dataId) : undefined),

  TarvelDROGetUnSyncRecoreds: (): Collection<'CommonDataRecords'> =>
    AppDatabase.queryRecords(EXPORTS).filtered(eq(Export.mark, '0')),

  TarvelDRODelete: (records: Given<'CommonDataRecords'>): void =>
    quietly(() => deleteGiven(EXPORTS, records)),

  /** Takes the records' own ids. */
  TarvelDROUpdateSyncStateToTrue(ids?: readonly string[] | null): void {
    if (!ids?.length) return;
    quietly(() => {
      const records = AppDatabase.queryRecords(EXPORTS).only(ids.map((id) => ({ id })));
      for (const { id } of records) AppDatabase.updateRecord(EXPORTS, { id, mark: '1' });
    });
    TarvelDataRecordsORM.TarvelDRORemoveOlderThanTwoMonths();
  },

  TarvelDRORemoveOlderThanTwoMonths: (): void =>
    quietly(() =>
      AppDatabase.deleteRecords(
        AppDatabase.queryRecords(EXPORTS).filtered(
          eq(Export.key, APPLE_HEALTH),
          lt(Export.dataDateMilliseconds, Date.now() - KEPT_MS),
        ),
      ),
    ),
};

function insert(appId: string, measurement: ScaleMeasurement): void {
  const dataDate = toDate(measurement.datetime);
  AppDatabase.insertRecord(EXPORTS, {
    id: uuid(),
    appId,
    deviceType: 'Tarvel',
    devcieName: 'No use.',
    key: APPLE_HEALTH,
    dataId: measurement.id,
    dataDate,
    dataDateMilliseconds: dataDate.getTime(),
    data: JSON.stringify(measurement),
    mark: '0',
    createDate: new Date(),
  });
}

import { eq } from 'drizzle-orm';
import { uuid } from '@/app/utils/numbers/random';
import { ActivityHistoryORM } from './ActivityHistoryORM';
import { AppDatabase } from '../AppDatabase';
import { toDate, type Moment } from '../moments';
import { ofAccount, type AccountId } from '../ofAccount';
import {
  ACTIVITYHISTORY_TIMESTAMPSTATUS_SCHEMAV2 as STATUS,
  ActivityHistoryStatusSchemaV2 as Status,
  type StoredRecord,
} from '../schemas';

/** How far the service knows the samples of each type. */
export const ActivityHistoryStatusORM = {
  AHSFind: (
    appId: AccountId,
    typeId: number,
  ): StoredRecord<'ActivityHistoryTimestampStatusV2'> | undefined =>
    ofAccount(STATUS, appId).filtered(eq(Status.dataType, typeId)).first,

  AHSInsert: (appId: string, typeId: number, latestDate: Moment): void =>
    AppDatabase.insertRecord(STATUS, {
      id: uuid(),
      appId,
      deviceId: 0,
      dataType: typeId,
      latestDate: toDate(latestDate),
      createTime: Date.now(),
    }),

  /** Stores the date, then removes the samples that are no longer needed. */
  AHSUpdate(appId: string, typeId: number, latestDate: Moment): void {
    const status = ActivityHistoryStatusORM.AHSFind(appId, typeId);
    if (status)
      AppDatabase.updateRecord(STATUS, {
        id: status.id,
        latestDate: toDate(latestDate),
        createTime: Date.now(),
      });
    else ActivityHistoryStatusORM.AHSInsert(appId, typeId, latestDate);
    ActivityHistoryORM.removeOlderThan30DaysData(appId, typeId, latestDate);
  },
};

import { uuid } from '@/app/utils/numbers/random';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { deleteGiven, type Given } from '../given';
import { toDate } from '../moments';
import { ofAccount, type AccountId } from '../ofAccount';
import { SLEEPDASHEL_SCHEMA, SleepDashelSchema } from '../schemas';
import type { SleepSample } from './SleepHistoryORM';

/** Sleep states of the watches that report them one at a time. */
export const SleepDashelORM = {
  insertSleep: (appId: string, { state, date }: SleepSample): void =>
    AppDatabase.insertRecord(SLEEPDASHEL_SCHEMA, {
      id: uuid(),
      appId,
      state,
      date: toDate(date),
      createTime: Date.now(),
    }),

  /** In the order in which they came. */
  findAllById: (appId: AccountId): Collection<'SleepDashel'> =>
    ofAccount(SLEEPDASHEL_SCHEMA, appId).sorted(SleepDashelSchema.createTime),

  deleteSleep: (records: Given<'SleepDashel'>): void => deleteGiven(SLEEPDASHEL_SCHEMA, records),
};

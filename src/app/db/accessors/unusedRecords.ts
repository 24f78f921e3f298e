import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { deleteGiven, type Given } from '../given';
import { ofAccount, type AccountId } from '../ofAccount';
import {
  ANSWERS_SCHEMA,
  HRATEHISTORY_SCHEMA,
  schemas,
  STEPHISTORY_SCHEMA,
  type NewRecord,
} from '../schemas';

const accessor = <T extends 'StepHistory' | 'HrateHistory' | 'PresetAnswer'>(type: T) => ({
  insert: (record: NewRecord<T>): void => AppDatabase.insertRecord(type, record),
  /** Oldest first. */
  findByAppId: (appId: AccountId): Collection<T> =>
    ofAccount(type, appId).sorted(schemas[type].createTime),
  delete: (records: Given<T>): void => deleteGiven(type, records),
});

/** The first data format, which only the migration reads. */
export const StepHistoryORM = accessor(STEPHISTORY_SCHEMA);
export const HrateHistoryORM = accessor(HRATEHISTORY_SCHEMA);

/** The database is opened without these, so every operation fails. */
export const PresetAnswerORM = accessor(ANSWERS_SCHEMA);

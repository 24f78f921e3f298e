import { signedInId } from '@/app/store/signedIn';
import { uuid } from '@/app/utils/numbers/random';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { deleteGiven, type Given } from '../given';
import { ofAccount, type AccountId } from '../ofAccount';
import { SPORTSOURCE_SCHEMA, SportSourceSchema } from '../schemas';

/** Workouts that wait for upload. */
export const SportSourceORM = {
  /** Keeps the service's workout record, given as JSON, for the account; without one for that signed in. */
  insertSport(postData: string, appId = signedInId()): void {
    const createTime = Date.now();
    AppDatabase.insertRecord(SPORTSOURCE_SCHEMA, { id: uuid(), appId, postData, createTime });
  },

  /** Newest first. */
  findAllById: (appId: AccountId): Collection<'SportSource'> =>
    ofAccount(SPORTSOURCE_SCHEMA, appId).sorted(SportSourceSchema.createTime, 'descending'),

  deleteSport: (records: Given<'SportSource'>): void => deleteGiven(SPORTSOURCE_SCHEMA, records),
};

import { signedInId } from '@/app/store/signedIn';
import { uuid } from '@/app/utils/numbers/random';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { deleteGiven, type Given } from '../given';
import { ofAccount, type AccountId } from '../ofAccount';
import { SPORTSOURCE_SCHEMA, SportSourceSchema } from '../schemas';
import { GlobalStatusCacheORM, type StatusValue } from './GlobalStatusCacheORM';

/** Workouts that wait for upload. */
export const SportSourceORM = {
  /**
   * Keeps the service's workout record, given as JSON, for the account; without one for that signed in. A status that
   * belongs to it is stored with it or not at all.
   */
  insertSport(postData: string, appId = signedInId(), status?: StatusValue): void {
    const record = { id: uuid(), appId, postData, createTime: Date.now() };
    AppDatabase.customeOP((database) =>
      database.write(() => {
        database.create(SPORTSOURCE_SCHEMA, [record]);
        if (status) GlobalStatusCacheORM.GSCReplace(database, status);
      }),
    );
  },

  /** Newest first. */
  findAllById: (appId: AccountId): Collection<'SportSource'> =>
    ofAccount(SPORTSOURCE_SCHEMA, appId).sorted(SportSourceSchema.createTime, 'descending'),

  deleteSport: (records: Given<'SportSource'>): void => deleteGiven(SPORTSOURCE_SCHEMA, records),
};

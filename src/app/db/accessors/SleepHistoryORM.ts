import { eq, gt, lte } from 'drizzle-orm';
import { uuid } from '@/app/utils/numbers/random';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { deleteGiven, type Given } from '../given';
import { invalidateAnswers } from '../invalidateAnswers';
import { toDate, type Moment } from '../moments';
import { ofAccount, type AccountId } from '../ofAccount';
import { SLEEPHSITORY_SCHEMA, SleepHistorySchema as Sample } from '../schemas';

/** A state of sleep and when it began. */
export interface SleepSample {
  state: number;
  date: Moment;
}

type Samples = Collection<'SleepHistory'>;

const samplesOf = (appId: AccountId): Samples =>
  ofAccount(SLEEPHSITORY_SCHEMA, appId).sorted(Sample.date);

function* newSamples(groups: readonly (readonly SleepSample[])[], appId: string) {
  for (const group of groups) {
    const createTime = Date.now();
    for (const { state, date } of group)
      yield { id: uuid(), appId, state, date: toDate(date), createTime };
  }
}

/** Sleep states from the watch that wait for upload. */
export const SleepHistoryORM = {
  batchInsert: (groups: readonly (readonly SleepSample[])[], appId: string): void =>
    AppDatabase.customeOP((database) =>
      database.write(() => database.create(SLEEPHSITORY_SCHEMA, newSamples(groups, appId))),
    ),

  /** Oldest first. */
  SHOFind: (appId: AccountId, after?: Moment | null): Samples['rows'] =>
    samplesOf(appId).filtered(after ? gt(Sample.date, toDate(after)) : undefined).rows,

  SHORemoveAll: (appId: AccountId, upTo?: Moment | null): void =>
    AppDatabase.deleteRecords(
      samplesOf(appId).filtered(upTo ? lte(Sample.date, toDate(upTo)) : undefined),
    ),

  delete: (records: Given<'SleepHistory'>): void => deleteGiven(SLEEPHSITORY_SCHEMA, records),

  findByAppId: samplesOf,

  // Agreed names without a caller here, all that follows.

  /** Makes the service's stored answers for these times be asked for again. */
  resetCache: (dates: readonly Moment[], appId: AccountId): void =>
    invalidateAnswers('homeSleep', dates, appId),

  findByCreateTimeAndAppId: (createTime: number, appId: AccountId): Samples =>
    samplesOf(appId).filtered(eq(Sample.createTime, createTime)),
};

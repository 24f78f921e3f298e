import { eq, gt, gte, lt, lte, or } from 'drizzle-orm';
import {
  ACTTYPE_OBJ_SINGLE,
  isMeasured,
  type ActivityId,
  type ActivityKey,
} from '@/app/config/activityTypes';
import { dateFromString } from '@/app/utils/dates/reading';
import { AppDatabase } from '../AppDatabase';
import type { Collection } from '../Collection';
import { deleteGiven, type Given } from '../given';
import { invalidateAnswers } from '../invalidateAnswers';
import { isRefusedWrite } from '../isRefusedWrite';
import { toDate, toMs, type Moment } from '../moments';
import { newSample } from '../newSample';
import { ofAccount, type AccountId } from '../ofAccount';
import { GlobalStatusCacheORM, type StatusValue } from './GlobalStatusCacheORM';
import {
  ACTIVITYHISTORY_SCHEMAV2,
  ActivityHistorySchemaV2 as Sample,
  type NewRecord,
} from '../schemas';

const DAY_MS = 86_400_000;
const KEPT_MS = 30 * DAY_MS;

type Samples = Collection<'ActivityHistoryV2'>;

/** An activity type as its key, its unit, its id or its name in the home record. */
export type TypeName = string | number;

/** One record of a watch's history; it has the fields of one kind. */
export interface WatchRecord {
  date: Moment;
  step?: number;
  distance?: number;
  calorie?: number;
  duration?: number;
  heartRate?: number;
  bodyTemperature?: number;
}

export type SampleValues = [type: number, milliseconds: number, value: number];

export interface ActivitySample {
  dataType: TypeName;
  value: number;
  date: Moment;
}

function idOf(type: TypeName): ActivityId {
  const known = ACTTYPE_OBJ_SINGLE(type);
  if (!known) throw new Error(`There is no activity type ${type}`);
  return known.ACT_ID;
}

/** Where a record of the watch holds the sample of a type, in the order in which its samples are stored. */
const fields: Record<Exclude<ActivityKey, 'sleep'>, Exclude<keyof WatchRecord, 'date'>> = {
  step: 'step',
  distance: 'distance',
  calorie: 'calorie',
  duration: 'duration',
  heartrate: 'heartRate',
  bodytemp: 'bodyTemperature',
};
const sampledTypes = (Object.keys(fields) as (keyof typeof fields)[]).map((type) => ({
  id: idOf(type),
  field: fields[type],
  isAlone: isMeasured(type),
}));
const countedTypes = sampledTypes.filter(({ isAlone }) => !isAlone);

/** The samples that one record of the watch holds. A step record lacking a value fails when it is stored. */
function samplesIn(record: WatchRecord): [type: ActivityId, value: number | undefined][] {
  const first = sampledTypes.find(({ field }) => record[field] !== undefined);
  if (!first) return [];
  return (first.isAlone ? [first] : countedTypes).map(({ id, field }) => [id, record[field]]);
}

function* newSamples(records: readonly WatchRecord[], appId: string) {
  const createTime = Date.now();
  for (const record of records) {
    const date = toDate(record.date);
    for (const [dataType, value] of samplesIn(record))
      yield newSample(appId, dataType, value, date, createTime);
  }
}

const samplesOf = (appId: AccountId): Samples => ofAccount(ACTIVITYHISTORY_SCHEMAV2, appId);

/** All or nothing. Only a disk that refuses them is a failure for the caller, who may try again. */
function store(samples: Iterable<NewRecord<'ActivityHistoryV2'>>, status?: StatusValue): void {
  try {
    AppDatabase.customeOP((database) =>
      database.write(() => {
        database.create(ACTIVITYHISTORY_SCHEMAV2, samples);
        if (status) GlobalStatusCacheORM.GSCReplace(database, status);
      }),
    );
  } catch (failure) {
    if (isRefusedWrite(failure)) throw failure;
  }
}

function outsideDay(day: string) {
  const midnight = dateFromString(day, true);
  return or(lt(Sample.milliseconds, midnight), gt(Sample.milliseconds, midnight + DAY_MS));
}

/** Activity samples from the watch that wait for upload. */
export const ActivityHistoryORM = {
  /** Stores what the watch delivered, all of it or nothing. */
  batchInsert: (records: readonly WatchRecord[], appId: string): void =>
    store(newSamples(records, appId)),

  /** Stores samples of any type, all of them or none, with a status that belongs to them. */
  AHInsert(appId: string, samples: readonly ActivitySample[], status?: StatusValue): void {
    const createTime = Date.now();
    store(
      (function* () {
        for (const { dataType, value, date } of samples)
          yield newSample(appId, idOf(dataType), value, toDate(date), createTime);
      })(),
      status,
    );
  },

  /** Oldest first. `excludeDay` is a day "YYYY-MM-DD" in local time. */
  findByAppId: (
    appId: AccountId,
    type?: TypeName | null,
    after?: Moment | null,
    upTo?: Moment | null,
    excludeDay?: string | null,
    positiveOnly = false,
  ): Samples =>
    samplesOf(appId)
      .filtered(
        type ? eq(Sample.dataType, idOf(type)) : undefined,
        after ? gt(Sample.milliseconds, toMs(after)) : undefined,
        upTo ? lte(Sample.milliseconds, toMs(upTo)) : undefined,
        excludeDay ? outsideDay(excludeDay) : undefined,
        positiveOnly ? gt(Sample.value, 0) : undefined,
      )
      .sorted(Sample.milliseconds),

  /** Type, time and value of the positive samples of a time, oldest first: a month has tens of thousands. */
  findValues: (appId: AccountId, after: Moment, upTo: Moment): SampleValues[] =>
    ActivityHistoryORM.findByAppId(appId, null, after, upTo, null, true).valuesOf(
      Sample.dataType,
      Sample.milliseconds,
      Sample.value,
    ) as SampleValues[],

  /** Removes samples that are older than 30 days and older than the latest one that the service has. */
  removeOlderThan30DaysData(appId: AccountId, typeId?: number | null, latestDate?: Moment): void {
    const known = latestDate ? toMs(latestDate) : 0;
    const before = Math.min(known, Date.now() - KEPT_MS);
    const old = samplesOf(appId).filtered(lt(Sample.milliseconds, before), ofType(typeId));
    AppDatabase.deleteRecords(old);
  },

  delete: (records: Given<'ActivityHistoryV2'>): void =>
    deleteGiven(ACTIVITYHISTORY_SCHEMAV2, records),

  updateUploaded: (records: readonly { id: string }[]): void =>
    AppDatabase.customeOP((database) =>
      database.write(() =>
        database.change(database.records(ACTIVITYHISTORY_SCHEMAV2).only(records), { uploaded: 1 }),
      ),
    ),

  // Agreed names without a caller here, all that follows.

  removeAll: (appId: AccountId, typeId?: number | null): void =>
    AppDatabase.deleteRecords(samplesOf(appId).filtered(ofType(typeId))),

  /** Makes the service's stored answers for these times be asked for again. */
  resetCache: (dates: readonly Moment[], appId: AccountId): void =>
    invalidateAnswers('homeAct', dates, appId),

  findByCreateTimeAndAppId: (createTime: number, appId: AccountId): Samples =>
    samplesOf(appId).filtered(eq(Sample.createTime, createTime)),

  findBySpecificTimeAndAppId: (from: Moment, to: Moment, appId: AccountId): Samples =>
    samplesOf(appId).filtered(
      gte(Sample.milliseconds, toMs(from)),
      lte(Sample.milliseconds, toMs(to)),
    ),

  getUnloadRecords: (appId: AccountId, type: TypeName, from: Moment): Samples =>
    samplesOf(appId).filtered(
      eq(Sample.dataType, idOf(type)),
      gte(Sample.milliseconds, toMs(from)),
      eq(Sample.uploaded, 0),
    ),

  markAsUploaded: (id: string): void => ActivityHistoryORM.updateUploaded([{ id }]),

  filterByNotUploaded: (records: Samples): Samples =>
    records.filtered(eq(Sample.uploaded, 0)).sorted(Sample.createTime, 'descending'),
};

const ofType = (typeId?: number | null) => (typeId ? eq(Sample.dataType, typeId) : undefined);

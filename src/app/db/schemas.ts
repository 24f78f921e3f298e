import { index, integer, real, sqliteTable, text } from 'drizzle-orm/sqlite-core';
import type { KeptKey } from '../config/storageKeys';

export const STEPHISTORY_SCHEMA = 'StepHistory';
export const SLEEPHSITORY_SCHEMA = 'SleepHistory';
export const HRATEHISTORY_SCHEMA = 'HrateHistory';
export const WATCHFACE_SCHEMA = 'watchfacelist';
export const HTTPCACHE_SCHEMA = 'HttpCache';
export const SPORTSOURCE_SCHEMA = 'SportSource';
export const SLEEPDASHEL_SCHEMA = 'SleepDashel';
export const ANSWERS_SCHEMA = 'PresetAnswer';
export const ACTIVITYHISTORY_SCHEMAV2 = 'ActivityHistoryV2';
export const ACTIVITYHISTORY_TIMESTAMPSTATUS_SCHEMAV2 = 'ActivityHistoryTimestampStatusV2';
export const UI_HOMEDATACACHE_SCHEMA = 'UIHomeDataCache';
export const UI_DETAILDATACACHE_SCHEMA = 'UIDetailDataCache';
export const REALTIME_ACTIVITY_CACHE_SCHEMA = 'RealtimeActivityCache';
export const GLOBAL_STATUS_CACHE_SCHEMA = 'GlobalStatusCache';
export const CALENDAR_SCHEMA = 'CalendarInfo';
export const COMMON_DATA_RECORDS_SCHEMA = 'CommonDataRecords';

/** A point in time, to the millisecond. */
const moment = () => integer({ mode: 'timestamp_ms' });

/** What every record has: its own id, the account that owns it, and when it was written (ms). */
const common = () => ({
  id: text().primaryKey(),
  appId: text().notNull(),
  createTime: integer().notNull(),
});

/** Heart rates of the first data format; only the migration reads them. */
export const HrateHistorySchema = sqliteTable(HRATEHISTORY_SCHEMA, {
  ...common(),
  type: integer().notNull(),
  heartRate: integer().notNull(),
  date: moment().notNull(),
});

/** Activity of the first data format, one record for each of the watch's; only the migration reads them. */
export const StepHistorySchema = sqliteTable(STEPHISTORY_SCHEMA, {
  ...common(),
  step: integer().notNull(),
  /** Metres. */
  distance: integer().notNull(),
  calorie: integer().notNull(),
  /** Minutes. */
  duration: integer().notNull(),
  date: moment().notNull(),
  uploaded: integer().notNull(),
});

const sleepSample = () => ({
  ...common(),
  /** The watch's `SleepState`, which began at the date. */
  state: integer().notNull(),
  date: moment().notNull(),
});

export const SleepHistorySchema = sqliteTable(SLEEPHSITORY_SCHEMA, sleepSample(), (t) => [
  index('SleepHistory_by_date').on(t.appId, t.date),
]);

export const SleepDashelSchema = sqliteTable(SLEEPDASHEL_SCHEMA, sleepSample());

/** Watch faces saved on the phone. */
export const WatchFaceSchema = sqliteTable(WATCHFACE_SCHEMA, {
  ...common(),
  deviceType: text().notNull(),
  watchfaceImg: text().notNull(),
  watchChassisImg: text().notNull(),
  content: text().notNull(),
});

/** Answers of the service that may be given again. */
export const HttpCacheSchema = sqliteTable(
  HTTPCACHE_SCHEMA,
  {
    ...common(),
    /** The MD5 of the address. */
    md5Id: text().notNull(),
    url: text().notNull(),
    /** The `RequestResult` as JSON. */
    response: text().notNull(),
    reqHash: text().notNull(),
    /** Equal to `reqHash` while the answer is valid. */
    resHash: text().notNull(),
    /** 0, or a lifetime in ms. */
    expired: integer(),
    /** Which history invalidates the answer: "homeAct" or "homeSleep". */
    type: text().notNull(),
    rangeBegin: integer(),
    rangeEnd: integer(),
    fetchNum: integer().notNull().default(1),
  },
  (t) => [index('HttpCache_by_address').on(t.appId, t.md5Id)],
);

/** Workouts waiting for upload, each as the service's record in JSON. */
export const SportSourceSchema = sqliteTable(SPORTSOURCE_SCHEMA, {
  ...common(),
  postData: text().notNull(),
});

export const AnswersSchema = sqliteTable(ANSWERS_SCHEMA, {
  ...common(),
  answerText: text().notNull(),
});

/** One activity sample each, in the unit of its type. */
export const ActivityHistorySchemaV2 = sqliteTable(
  ACTIVITYHISTORY_SCHEMAV2,
  {
    ...common(),
    deviceId: integer().notNull(),
    /** An activity id, as everywhere in this file. */
    dataType: integer().notNull(),
    value: real().notNull(),
    date: moment().notNull(),
    /** `date` as a number. */
    milliseconds: integer().notNull(),
    uploaded: integer().notNull(),
  },
  (t) => [index('ActivityHistoryV2_by_time').on(t.appId, t.milliseconds)],
);

/** How far the service knows the samples of a type. */
export const ActivityHistoryStatusSchemaV2 = sqliteTable(ACTIVITYHISTORY_TIMESTAMPSTATUS_SCHEMAV2, {
  ...common(),
  deviceId: integer().notNull(),
  dataType: integer().notNull(),
  latestDate: moment().notNull(),
});

/** One shown value each, found by account, kind of period, day and activity. */
const shown = () => ({
  ...common(),
  deviceType: text().notNull(),
  dateType: text().notNull(),
  date: text().notNull(),
  dataType: text().notNull(),
  /** The latest sample that the service knew then, in ms. */
  LLTS: integer().notNull(),
});

export const UIHomeDataCacheSchema = sqliteTable(
  UI_HOMEDATACACHE_SCHEMA,
  { ...shown(), value: real().notNull(), unit: integer().notNull().default(0) },
  (t) => [index('UIHomeDataCache_by_day').on(t.appId, t.dateType, t.date, t.dataType)],
);

export const UIDetailDataCacheSchema = sqliteTable(
  UI_DETAILDATACACHE_SCHEMA,
  { ...shown(), values: text().notNull(), unit: integer().notNull().default(0) },
  (t) => [index('UIDetailDataCache_by_day').on(t.appId, t.dateType, t.date, t.dataType)],
);

/** Today's live values. */
export const RealtimeActivityCacheSchema = sqliteTable(
  REALTIME_ACTIVITY_CACHE_SCHEMA,
  { ...shown(), values: text().notNull() },
  (t) => [index('RealtimeActivityCache_by_day').on(t.appId, t.dateType, t.date, t.dataType)],
);

/** One value under each key of an account. */
export const GlobalStatusCacheSchema = sqliteTable(GLOBAL_STATUS_CACHE_SCHEMA, {
  ...common(),
  deviceType: text().notNull(),
  key: text().$type<KeptKey>().notNull(),
  date: moment().notNull(),
  dateMS: integer().notNull(),
  valueStr: text().notNull(),
  valueInt: integer().notNull(),
});

/** The calendar events last sent to each watch, in the texts of the phone's calendar. */
export const CalendarSchama = sqliteTable(CALENDAR_SCHEMA, {
  ...common(),
  deviceId: text().notNull(),
  startDate: text().notNull(),
  endDate: text().notNull(),
  remindDate: text().notNull(),
  title: text().notNull(),
  content: text().notNull(),
});

/** Records waiting for an export. */
export const CommonDataRecordsSchema = sqliteTable(
  COMMON_DATA_RECORDS_SCHEMA,
  {
    id: text().primaryKey(),
    appId: text().notNull(),
    deviceType: text().notNull(),
    devcieName: text().notNull(),
    /** The kind of export. */
    key: text().notNull(),
    dataId: text().notNull(),
    dataDate: moment().notNull(),
    dataDateMilliseconds: integer().notNull(),
    /** The exported thing as JSON. */
    data: text().notNull(),
    /** "1" once it is exported, else "0". */
    mark: text().notNull(),
    createDate: moment().notNull(),
  },
  (t) => [index('CommonDataRecords_by_data').on(t.dataId)],
);

/** Every record type by its stored name, in the order in which the database is opened with them. */
export const schemas = {
  [STEPHISTORY_SCHEMA]: StepHistorySchema,
  [SLEEPHSITORY_SCHEMA]: SleepHistorySchema,
  [HRATEHISTORY_SCHEMA]: HrateHistorySchema,
  [WATCHFACE_SCHEMA]: WatchFaceSchema,
  [HTTPCACHE_SCHEMA]: HttpCacheSchema,
  [SPORTSOURCE_SCHEMA]: SportSourceSchema,
  [SLEEPDASHEL_SCHEMA]: SleepDashelSchema,
  [ACTIVITYHISTORY_SCHEMAV2]: ActivityHistorySchemaV2,
  [ACTIVITYHISTORY_TIMESTAMPSTATUS_SCHEMAV2]: ActivityHistoryStatusSchemaV2,
  [UI_HOMEDATACACHE_SCHEMA]: UIHomeDataCacheSchema,
  [UI_DETAILDATACACHE_SCHEMA]: UIDetailDataCacheSchema,
  [REALTIME_ACTIVITY_CACHE_SCHEMA]: RealtimeActivityCacheSchema,
  [GLOBAL_STATUS_CACHE_SCHEMA]: GlobalStatusCacheSchema,
  [CALENDAR_SCHEMA]: CalendarSchama,
  [COMMON_DATA_RECORDS_SCHEMA]: CommonDataRecordsSchema,
  [ANSWERS_SCHEMA]: AnswersSchema,
};

/** The database is opened without the preset answers: a write of one fails. */
export const openSchemas = Object.values(schemas).filter((schema) => schema !== AnswersSchema);

export type RecordType = keyof typeof schemas;
export type StoredRecord<T extends RecordType> = (typeof schemas)[T]['$inferSelect'];
export type NewRecord<T extends RecordType> = (typeof schemas)[T]['$inferInsert'];

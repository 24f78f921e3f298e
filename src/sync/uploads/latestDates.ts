import {
  activities,
  ACTTYPE_OBJ,
  ACTTYPE_OBJ_SINGLE,
  sampledNames,
  type ActivityType,
} from '@/app/config/activityTypes';
import type { TypeName } from '@/app/db/accessors/ActivityHistoryORM';
import { ActivityHistoryStatusORM } from '@/app/db/accessors/ActivityHistoryStatusORM';
import { fieldsOf } from '@/app/net/fieldsOf';
import { request } from '@/app/net/request';
import { isInLatestHours } from '@/app/utils/dates/comparing';
import { accountId } from '../accountId';
import {
  URL_GET_ACTIVITY_LATESTTIMESTAMP_V2,
  URL_GET_SLEEP_LATESTTIMESTAMP_V2,
} from '../constants/trackingPaths';

const { SLEEP } = ACTTYPE_OBJ;
const RECENT_HOURS = 24;

// The service's latest sample of a type is mirrored on the phone: only what is later is uploaded. Every operation is for
// the signed-in account unless it is given another, as an upload is that began before the account changed.

function typeOf(name: TypeName): ActivityType {
  const type = ACTTYPE_OBJ_SINGLE(name);
  if (!type) throw new Error(`There is no activity type ${name}`);
  return type;
}

/** The date that an answer of the service names: the epoch when it holds nothing yet. */
export function latestDateIn(body: unknown): Date | undefined {
  const { datetime } = fieldsOf(body);
  if (datetime === null || datetime === 'null') return new Date(0);
  const date = new Date(typeof datetime === 'string' ? datetime : NaN);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

export function updteLocalLatestTimestampWithValue(owner: string, type: TypeName, date: Date) {
  ActivityHistoryStatusORM.AHSUpdate(owner, typeOf(type).ACT_ID, date);
}

/** The stored date; null, or 0 ms, when there is none. */
export function localLatestTimestampOfType(
  type: TypeName,
  asMilliseconds?: false,
  owner?: string,
): Date | null;
export function localLatestTimestampOfType(
  type: TypeName,
  asMilliseconds: true,
  owner?: string,
): number;
export function localLatestTimestampOfType(
  type: TypeName,
  asMilliseconds = false,
  owner = accountId(),
): Date | number | null {
  const status = ActivityHistoryStatusORM.AHSFind(owner, typeOf(type).ACT_ID);
  return asMilliseconds ? (status?.latestDate.getTime() ?? 0) : (status?.latestDate ?? null);
}

/** Asks the service and stores what it says. */
export async function updateLocalLatestTimestamp(
  type: TypeName,
  owner = accountId(),
): Promise<void> {
  const { KEY } = typeOf(type);
  const path =
    KEY === SLEEP.KEY
      ? URL_GET_SLEEP_LATESTTIMESTAMP_V2(owner)
      : URL_GET_ACTIVITY_LATESTTIMESTAMP_V2(KEY, owner);
  const { code, body } = await request.get(path ?? '', { needToken: owner });
  const date = code === 200 ? latestDateIn(body) : undefined;
  if (date) updteLocalLatestTimestampWithValue(owner, KEY, date);
}

/** The stored date, asked of the service first when there is none. */
export async function latestTimstampOfType(
  type: TypeName,
  asMilliseconds = false,
  owner?: string,
): Promise<Date | number | null> {
  const stored = () => localLatestTimestampOfType(type, false, owner);
  if (!stored()) await updateLocalLatestTimestamp(type, owner);
  const date = stored();
  return asMilliseconds ? (date?.getTime() ?? 0) : date;
}

/** Asks the service for the dates that are missing or older than a day: those of all activities, or of the sleep. */
export async function updateLocalLatestTimestampIfNeed(sleep = false): Promise<void> {
  const owner = accountId();
  const types = sleep ? [SLEEP] : sampledNames.map((name) => activities[name]);
  await Promise.all(
    types.map(async ({ KEY }) => {
      const date = localLatestTimestampOfType(KEY, false, owner);
      if (!date || !isInLatestHours(date, RECENT_HOURS))
        await updateLocalLatestTimestamp(KEY, owner);
    }),
  );
}

import { ACTTYPE_OBJ_SINGLE, type ActivityKey } from '@/app/config/activityTypes';
import { ActivityHistoryORM } from '@/app/db/accessors/ActivityHistoryORM';
import { ActivityHistoryStatusORM } from '@/app/db/accessors/ActivityHistoryStatusORM';

interface Dated {
  date: string;
}

/** A record without a readable date belongs nowhere, and would take its whole delivery with it. */
export const isDated = ({ date }: Dated): boolean => !Number.isNaN(Date.parse(date));

/** Up to when the service has the type's samples, in ms. */
export const uploadedUntil = (owner: string, type: string): number =>
  ActivityHistoryStatusORM.AHSFind(
    owner,
    ACTTYPE_OBJ_SINGLE(type)?.ACT_ID ?? 0,
  )?.latestDate.getTime() ?? 0;

/**
 * Tells of each record in turn whether it is neither among the stored times nor uploaded: a delivery may come again, and
 * Apple Health would count it twice.
 */
export function isNewAfter(uploaded: number, storedTimes: readonly number[]) {
  const known = new Set(storedTimes);
  return (record?: Dated): boolean => {
    const time = Date.parse(record?.date ?? '');
    const isNew = time > uploaded && !known.has(time);
    known.add(time);
    return isNew;
  };
}

/** The records that the phone sees for the first time. */
export function newRecords<Each extends Dated>(
  owner: string,
  type: ActivityKey,
  records: readonly Each[],
): Each[] {
  const uploaded = uploadedUntil(owner, type);
  const first = records.reduce((time, { date }) => Math.min(time, Date.parse(date)), Date.now());
  const stored = ActivityHistoryORM.findByAppId(owner, type, Math.max(uploaded, first - 1)).rows;
  const times = stored.map(({ milliseconds }) => milliseconds);
  return records.filter(isNewAfter(uploaded, times));
}

import dayjs from 'dayjs';
import { DATETYPE, type ActivityKey } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { RealtimeActivityCacheORM } from '@/app/db/accessors/RealtimeActivityCacheORM';
import { isBeDashel2 } from '@/device/products';
import type { Wearer } from '@/device/wearer';
import { localLatestTimestampOfType } from '../uploads/latestDates';

/** Keeps the latest value of its day, for the watches that tell theirs all day. A failure is dropped. */
export function storeLiveValue(
  { accountId, local }: Wearer,
  dataType: ActivityKey,
  latest: { date: string; value: number },
): void {
  try {
    if (!isBeDashel2(local.device.type)) return;
    const LLTS = localLatestTimestampOfType(dataType, true, accountId);
    const date = dayjs(latest.date).format(DATE_FORMAT_DAY);
    const value = String(latest.value);
    RealtimeActivityCacheORM.RACUpdateValues([
      { appId: accountId, dateType: DATETYPE.DAY, date, dataType, value, LLTS },
    ]);
  } catch {
    // The next delivery brings a newer one.
  }
}

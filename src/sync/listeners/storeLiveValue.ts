import dayjs from 'dayjs';
import { DATETYPE, type ActivityKey } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { RealtimeActivityCacheORM } from '@/app/db/accessors/RealtimeActivityCacheORM';
import { AppStorage } from '@/app/store/AppStorage';
import { isBeDashel2 } from '@/device/products';
import { localLatestTimestampOfType } from '../uploads/latestDates';

/** Keeps the latest value of its day, for the watches that tell theirs all day. A failure is dropped. */
export async function storeLiveValue(
  owner: string,
  dataType: ActivityKey,
  latest: { date: string; value: number },
): Promise<void> {
  try {
    const deviceType = (await AppStorage.getStorage())?.deviceType;
    if (!isBeDashel2(deviceType)) return;
    const LLTS = await localLatestTimestampOfType(dataType, true, owner);
    const date = dayjs(latest.date).format(DATE_FORMAT_DAY);
    const value = String(latest.value);
    RealtimeActivityCacheORM.RACUpdateValues([
      { appId: owner, dateType: DATETYPE.DAY, date, dataType, value, LLTS },
    ]);
  } catch {
    // The next delivery brings a newer one.
  }
}

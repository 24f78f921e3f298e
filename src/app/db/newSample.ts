import type { ActivityId } from '@/app/config/activityTypes';
import { uuid } from '@/app/utils/numbers/random';
import type { NewRecord } from './schemas';

/** One value of one activity, not uploaded yet. */
export const newSample = (
  appId: string,
  dataType: ActivityId,
  value: number | undefined,
  date: Date,
  createTime: number,
) =>
  ({
    id: uuid(),
    appId,
    deviceId: 0,
    dataType,
    value,
    date,
    milliseconds: date.getTime(),
    createTime,
    uploaded: 0,
  }) as NewRecord<'ActivityHistoryV2'>;

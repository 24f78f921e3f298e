import { DATETYPE } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { RealtimeActivityCacheORM } from '@/app/db/accessors/RealtimeActivityCacheORM';
import { stateStore } from '@/app/store/stateStore';
import { accountId } from '../accountId';
import { Today } from '../today/Today';

/** Whose values are shown, and from which kind of watch the newest come. */
export interface Owner {
  appId: string;
  deviceType: string;
}

const hasToldToday = (appId: string): boolean =>
  RealtimeActivityCacheORM.RACFind(appId, DATETYPE.DAY, Today.toString(DATE_FORMAT_DAY)).rows
    .length > 0;

/** Fails without an account. */
export function readOwner(): Owner {
  const appId = accountId();
  const { device, deviceStorage } = stateStore.getState().local;
  // A watch that was put aside still counts for today, but one that this phone has only heard of has told it nothing.
  const last = device.type ? device : hasToldToday(appId) ? deviceStorage[0] : undefined;
  return { appId, deviceType: last?.type ?? '' };
}

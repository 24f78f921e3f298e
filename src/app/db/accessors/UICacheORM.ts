import { CalendarCacheORM } from './CalendarCacheORM';
import { storedAccountId } from '../owner';
import { RealtimeActivityCacheORM } from './RealtimeActivityCacheORM';
import { UIDetailDataCacheORM } from './UIDetailDataCacheORM';
import { UIHomeDataCacheORM } from './UIHomeDataCacheORM';

export const UICacheORM = {
  /** Forgets what is shown for the signed-in account, and the calendar events of every watch. */
  async removeCurrentAccountUICache(): Promise<void> {
    const appId = await storedAccountId();
    UIHomeDataCacheORM.UIHDCDeleteAll(appId);
    UIDetailDataCacheORM.UIDDCDeleteAll(appId);
    RealtimeActivityCacheORM.RACDeleteAll(appId);
    CalendarCacheORM.CCDelete();
  },
};

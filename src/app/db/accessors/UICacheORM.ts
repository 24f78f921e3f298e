import { signedInId } from '@/app/store/signedIn';
import { CalendarCacheORM } from './CalendarCacheORM';
import { RealtimeActivityCacheORM } from './RealtimeActivityCacheORM';
import { UIDetailDataCacheORM } from './UIDetailDataCacheORM';
import { UIHomeDataCacheORM } from './UIHomeDataCacheORM';

export const UICacheORM = {
  /** Forgets what is shown for the signed-in account, and the calendar events of every watch. */
  async removeCurrentAccountUICache(): Promise<void> {
    const appId = signedInId();
    UIHomeDataCacheORM.UIHDCDeleteAll(appId);
    UIDetailDataCacheORM.UIDDCDeleteAll(appId);
    RealtimeActivityCacheORM.RACDeleteAll(appId);
    CalendarCacheORM.CCDelete();
  },
};

import { toldOverThisLink } from '@/app/calls/thisLink';
import { CalendarCacheORM } from '@/app/db/accessors/CalendarCacheORM';
import { CalendarUtils } from '@/app/db/CalendarUtils';
import { stateStore } from '@/app/store/stateStore';
import { iWearableDevice } from '../../accessors';
import { canActive } from '../../canActive';
import { pairedNamed } from '../../pairing/pairedList';
import { quietly } from '../../quietly';
import { CalendarProtocol } from './CalendarProtocol';

/** As many as a watch takes. */
const MOST = 20;

/** Sends the watch what the phone's calendar holds, once a link and when it changed since the watch last took it. */
export const getAndSetCalendar = canActive(
  quietly(async () => {
    const events = ((await CalendarUtils.getCalendar()) ?? []).slice(0, MOST);
    const watch = pairedNamed(iWearableDevice.deviceName);
    if (!watch) return;
    const isOnWatch = toldOverThisLink().has(CalendarProtocol);
    if (isOnWatch && !CalendarCacheORM.CCCheckIfNeedPush(watch.id, events)) return;
    await CalendarProtocol.setCalendar(events);
    toldOverThisLink().set(CalendarProtocol, true);
    CalendarCacheORM.CCUpdateVals(stateStore.getState().account.account_id, watch.id, events);
  }),
  'ICalendarProtocol',
);

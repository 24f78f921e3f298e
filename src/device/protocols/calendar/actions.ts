import { toldOverThisLink } from '@/app/calls/thisLink';
import { CalendarCacheORM } from '@/app/db/accessors/CalendarCacheORM';
import { CalendarUtils } from '@/app/db/CalendarUtils';
import { signedInId } from '@/app/store/signedIn';
import { iWearableDevice } from '../../accessors';
import { canActive } from '../../canActive';
import { pairedNamed } from '../../pairing/pairedList';
import { quietly } from '../../quietly';
import { CalendarProtocol } from './CalendarProtocol';

/** As many as a watch takes. */
const MOST = 20;

/** What is on a watch that is paired anew is none of this phone's events. */
export const forgetCalendar = quietly(async (watchId: string) =>
  CalendarCacheORM.CCUpdateVals(signedInId(), watchId, [{}]),
);

/**
 * Sends the watch what the phone's calendar holds, once a link and when it changed since the watch last took it. A phone
 * without events takes none away but its own: another phone may have sent them.
 */
export const getAndSetCalendar = canActive(
  quietly(async () => {
    const events = ((await CalendarUtils.getCalendar()) ?? []).slice(0, MOST);
    const watch = pairedNamed(iWearableDevice.deviceName);
    if (!watch) return;
    const isOnWatch = events.length === 0 || toldOverThisLink().has(CalendarProtocol);
    if (isOnWatch && !CalendarCacheORM.CCCheckIfNeedPush(watch.id, events)) return;
    await CalendarProtocol.setCalendar(events);
    toldOverThisLink().set(CalendarProtocol, true);
    CalendarCacheORM.CCUpdateVals(signedInId(), watch.id, events);
  }),
  'ICalendarProtocol',
);

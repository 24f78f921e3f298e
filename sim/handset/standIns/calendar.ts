/*
 * Answers the calendar package from the simulated phone's own calendar module. Both listings check
 * the read permission first and throw if it is missing. Events are then narrowed to the asked
 * period and reshaped, while a single fixed calendar is listed.
 */
import type { CalendarInfo } from '@/app/db/CalendarUtils';
import { permission } from '../permission';
import { SharedObject, type StandIn } from '../StandIn';

/** The simulated phone's calendar, in the form of the package. */
export const standIn: StandIn = (handset) => {
  const mayRead = () => {
    if (!handset.phone.permissions.isGranted('readCalendar'))
      throw handset.failure('ERR_CALENDAR_PERMISSION', 'Read permission not found');
  };
  const listEvents = async (_calendars: string[], from: string, to: string) => {
    mayRead();
    const all = await handset.call<CalendarInfo[]>('CalendarUtilsModule', 'getCalendar');
    // Keeps events that overlap the period, even if they began before it. The dates are compared
    // as strings, so both sides need the same sortable format.
    const events = all.filter(({ startDate, endDate }) => endDate >= from && startDate <= to);
    // Neither phone promises an order.
    return events.reverse().map(({ remindDate, content, ...event }) => {
      // Minutes from the start, negative when earlier: a reminder at 09:45 for 10:00 gives -15.
      const relativeOffset = (Date.parse(remindDate) - Date.parse(event.startDate)) / 60_000;
      return { ...event, location: content, notes: '', alarms: [{ relativeOffset }] };
    });
  };
  const CalendarNext = {
    ExpoCalendar: SharedObject,
    ExpoCalendarEvent: SharedObject,
    requestCalendarPermissions: permission(handset, 'readCalendar').request,
    listEvents: handset.late(listEvents),
    getCalendars: handset.late(() => {
      mayRead();
      return [{ id: '1' }];
    }),
  };
  return { expo: { CalendarNext, ExpoCalendar: {} } };
};

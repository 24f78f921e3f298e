/*
 * Gives the app a calendar that is made up at the first request and then stays the same until
 * somebody sets another. Moving the phone's clock afterwards does not shift the events.
 */
import type { CalendarInfo } from '@/app/db/CalendarUtils';
import type { Phone, PhoneModule } from '../Phone';

const titles = ['Stand-up', 'Dentist', 'Lunch with Kim', 'Piano lesson', 'Call the landlord'];
const places = ['Room 4', 'Mill Lane 12', '', 'Online'];
const EVENTS = 25;

/** Two events a day from tomorrow on, more than a watch takes. */
function seeded({ state }: Phone): CalendarInfo[] {
  const at = (day: number, hour: number, minute = 0) => {
    const date = new Date(Date.now() + state.clockAhead);
    date.setHours(hour, minute, 0, 0);
    // A day past the end of the month rolls over into the next one.
    date.setDate(date.getDate() + day);
    return date.toISOString();
  };
  return Array.from({ length: EVENTS }, (_, event) => {
    // Events 0 and 1 fall on tomorrow at 9 and 15 o'clock, and event 24, the last, on day 13 at 9.
    const day = 1 + Math.floor(event / 2);
    const hour = event % 2 === 0 ? 9 : 15;
    // Each lasts an hour and reminds 15 minutes before: for 9:00 that is hour 8, minute 45.
    return {
      startDate: at(day, hour),
      endDate: at(day, hour + 1),
      remindDate: at(day, hour - 1, 45),
      title: titles[event % titles.length] ?? '',
      content: places[event % places.length] ?? '',
    };
  });
}

export const module: PhoneModule = {
  name: 'CalendarUtilsModule',
  create: (phone) => {
    let events: CalendarInfo[] | undefined;
    return {
      getCalendar: () => (events ??= seeded(phone)),
      /** Whoever plays the phone's owner puts other events into the calendar. */
      setCalendar: (changed: CalendarInfo[]) => {
        events = changed;
        phone.changed();
      },
    };
  },
};

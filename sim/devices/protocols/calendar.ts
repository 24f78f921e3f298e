/*
 * Keeps the calendar events that the app sends.
 */
import { protocolOf, tells } from '../Protocol';

const MOST_EVENTS = 20;

export const protocol = protocolOf('CalendarProtocolModule', {
  getCalendar: tells('calendar'),
  // Replaces the whole list. 20 events fit; 21 throw before anything is stored.
  setCalendar: ({ memory }, events) => {
    if (events.length > MOST_EVENTS) throw new Error(`Room for ${MOST_EVENTS} events only`);
    memory.calendar = events;
  },
});

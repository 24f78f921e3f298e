import { EntityTypes, getCalendars, listEvents, type ExpoCalendarEvent } from 'expo-calendar';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const AHEAD = 30 * DAY;

/** Android writes dates in the digits of the phone's language. India's begin at another place of their block. */
const digit = (letter: string): string => {
  const code = letter.charCodeAt(0);
  return String((code - (code >= 0x900 && code < 0xe00 ? 6 : 0)) % 16);
};

const timeOf = (date: string | Date) =>
  new Date(typeof date === 'string' ? date.replace(/[^ -~]/g, digit) : date).getTime();
const textOf = (time: number) => new Date(time).toISOString();

/** Android has whole days begin and end at midnight in Greenwich. They mean the one where the phone is. */
function localMidnight(time: number): number {
  if (time % DAY !== 0) return time;
  const day = new Date(time);
  return new Date(day.getUTCFullYear(), day.getUTCMonth(), day.getUTCDate()).getTime();
}

function infoOf(event: ExpoCalendarEvent) {
  const { startDate, endDate, allDay, alarms, title, notes, location } = event;
  const local = (date: string | Date) => (allDay ? localMidnight(timeOf(date)) : timeOf(date));
  const start = local(startDate);
  const reminders = (alarms ?? []).map(({ absoluteDate, relativeOffset }) =>
    absoluteDate ? timeOf(absoluteDate) : start + (relativeOffset ?? 0) * MINUTE,
  );
  return {
    startDate: textOf(start),
    endDate: textOf(local(endDate ?? startDate)),
    remindDate: textOf(reminders.length > 0 ? Math.min(...reminders) : start),
    title: title ?? '',
    content: notes || location || '',
  };
}

/** The events of the next thirty days, the nearest first. Fails while the calendar may not be read. */
export async function getCalendar() {
  const calendars = await getCalendars(EntityTypes.EVENT);
  if (calendars.length === 0) return null;
  const now = Date.now();
  const events = await listEvents(calendars, new Date(now), new Date(now + AHEAD));
  return events.map(infoOf).sort((one, other) => timeOf(one.startDate) - timeOf(other.startDate));
}

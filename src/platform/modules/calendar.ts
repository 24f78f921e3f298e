import { EntityTypes, getCalendars, listEvents, type ExpoCalendarEvent } from 'expo-calendar';

const MINUTE = 60_000;
const AHEAD = 30 * 24 * 60 * MINUTE;

/** Android writes dates in the digits of the phone's language. India's begin at another place of their block. */
const digit = (letter: string): string => {
  const code = letter.charCodeAt(0);
  return String((code - (code >= 0x900 && code < 0xe00 ? 6 : 0)) % 16);
};

const timeOf = (date: string | Date) =>
  new Date(typeof date === 'string' ? date.replace(/[^ -~]/g, digit) : date).getTime();
const textOf = (time: number) => new Date(time).toISOString();

function infoOf({ startDate, endDate, alarms, title, notes, location }: ExpoCalendarEvent) {
  const start = timeOf(startDate);
  const reminders = (alarms ?? []).map(({ absoluteDate, relativeOffset }) =>
    absoluteDate ? timeOf(absoluteDate) : start + (relativeOffset ?? 0) * MINUTE,
  );
  return {
    startDate: textOf(start),
    endDate: textOf(timeOf(endDate ?? startDate)),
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

/*
 * Runs `getCalendar` against a mocked calendar package with a single event. The shared `phone`
 * object sets that event's digits and overrides its fields; the mock reads it when events are
 * listed, so each case fills it before the call.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { getCalendar } from './calendar';

/**
 * Hoisted because `vi.mock` is moved above the imports and its factory refers to this.
 */
const phone = vi.hoisted(() => ({ digits: 'latn', more: {} }));

/** Android's package writes times as the phone's language does. */
vi.mock('expo-calendar', () => {
  const written = (time: string) =>
    time.replace(/\d/g, (digit) =>
      new Intl.NumberFormat(`en-u-nu-${phone.digits}`).format(Number(digit)),
    );
  const event = () => ({
    title: 'Swim',
    startDate: written('2026-05-04T17:38:29.060Z'),
    endDate: written('2026-05-04T18:00:00.000Z'),
    alarms: [{ relativeOffset: -15 }],
    ...phone.more,
  });
  return {
    EntityTypes: { EVENT: 'event' },
    // One calendar, even an empty one, is needed: with none, `getCalendar` answers null before it
    // lists events.
    getCalendars: async () => [{}],
    listEvents: async () => [event()],
  };
});

afterEach(() => {
  vi.unstubAllEnvs();
  phone.more = {};
});

// Devanagari and Bengali zeros are U+0966 and U+09E6, six places into their row of sixteen; the
// Arabic one, U+0660, begins its row. The reminder is the start less 15 minutes: 17:38 becomes
// 17:23.
test.each(['latn', 'arab', 'arabext', 'deva', 'beng', 'mymr'])(
  'events are read from a phone that writes digits as %s',
  async (digits) => {
    phone.digits = digits;
    expect(await getCalendar()).toEqual([
      {
        title: 'Swim',
        content: '',
        startDate: '2026-05-04T17:38:29.060Z',
        endDate: '2026-05-04T18:00:00.000Z',
        remindDate: '2026-05-04T17:23:29.060Z',
      },
    ]);
  },
);

test.each([
  ['America/New_York', '2026-12-25T00:00:00.000Z', '2026-12-26T00:00:00.000Z'],
  ['Pacific/Auckland', '2026-12-25T00:00:00.000Z', '2026-12-26T00:00:00.000Z'],
  // As an iPhone tells it.
  ['America/New_York', '2026-12-25T05:00:00.000Z', '2026-12-26T04:59:59.000Z'],
])('a whole day begins at midnight in %s', async (zone, startDate, endDate) => {
  // Node's `Date` follows TZ, so the code under test and `local` below both reckon in this zone.
  vi.stubEnv('TZ', zone);
  phone.digits = 'latn';
  phone.more = { allDay: true, alarms: [], startDate, endDate };
  const [event] = (await getCalendar()) ?? [];
  // Cuts "Fri Dec 25 2026 00:00:00" down to "Dec 25 2026 00", the day and the hour.
  const local = (date = '') => new Date(date).toString().slice(4, 18);
  expect([local(event?.startDate), local(event?.remindDate)]).toEqual([
    'Dec 25 2026 00',
    'Dec 25 2026 00',
  ]);
  // The iPhone's end, 04:59:59 in Greenwich, is no midnight there and stays as it is: 23:59:59 on
  // the 25th in New York.
  expect(local(event?.endDate)).toMatch(/Dec 26 2026 00|Dec 25 2026 23/);
});

import { expect, test, vi } from 'vitest';
import { getCalendar } from './calendar';

const phone = vi.hoisted(() => ({ digits: 'latn' }));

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
  });
  return {
    EntityTypes: { EVENT: 'event' },
    getCalendars: async () => [{}],
    listEvents: async () => [event()],
  };
});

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

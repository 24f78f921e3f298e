/*
 * Calls the date conversion and the item lists directly, then plays a short session on a rendered
 * DateStrip. Its page holds the selected date and hands back each one reported, so the test also
 * shows that this loop causes no second report.
 */
import { fireEvent, render, screen, within } from '@testing-library/react';
import { createRef, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { DatePickerType } from './DatePickerType';
import { DateStrip, type DateStripHandle } from './DateStrip';
import { convertDate } from './convertDate';
import { stripItems } from './stripItems';

const range = ['2016-04-01', '2019-04-04'] as const;
const { DAY, WEEK, MONTH } = DatePickerType;

// Weeks begin on Sunday: 2019-04-04 is a Thursday and goes back four days, while a Sunday stays as
// it is. Only days, and dates without a unit, are held within the range.
test.each([
  [DAY, '2019-04-05', '2019-04-04'],
  [DAY, '2016-03-31', '2016-04-01'],
  [undefined, '2030-01-01', '2019-04-04'],
  [WEEK, '2019-04-04', '2019-03-31'],
  [WEEK, '2019-03-31', '2019-03-31'],
  [MONTH, '2019-04-17', '2019-04-01'],
])('a strip of unit %s reports %s as %s', (type, date, expected) => {
  expect(convertDate(date, type, range)).toBe(expected);
});

// Both ends count: the Sundays 2016-03-27 and 2019-03-31 lie 157 weeks apart, which makes 158
// items.
test.each([
  [DAY, 1099, '2016-04-01', '2019-04-04'],
  [WEEK, 158, '2016-03-27', '2019-03-31'],
  [MONTH, 37, '2016-04-01', '2019-04-01'],
])('a strip of unit %s has an item for each of its periods', (type, count, first, last) => {
  const items = stripItems(type, range);
  expect([items.count, items.dateAt(0), items.dateAt(items.count - 1)]).toEqual([
    count,
    first,
    last,
  ]);
  for (let i = 0; i < count; i++) expect(items.indexOf(items.dateAt(i))).toBe(i);
});

test('a strip tells its first date, each new one once, and a press on the chosen one', () => {
  const change = vi.fn();
  const snap = vi.fn();
  const strip = createRef<DateStripHandle>();
  function Page({ type }: { type: DatePickerType }) {
    const [day, setDay] = useState('2025-05-12');
    return (
      <DateStrip
        ref={strip}
        type={type}
        selectedDate={day}
        endDate="2025-05-14"
        onChange={(next) => {
          setDay(next);
          change(next);
        }}
        onItemSnap={snap}
      />
    );
  }
  const { rerender } = render(<Page type={DAY} />);
  // This press chooses the 11th. The next one finds it already chosen and so counts as a snap, and
  // setSelectedDate then asks for the date already shown.
  fireEvent.click(within(screen.getByRole('slider', { name: 'DAY' })).getByText('11'));
  fireEvent.click(screen.getByText('11'));
  strip.current?.setSelectedDate('2025-05-11');
  // The week that begins on the day shown is another period, though its date is the same.
  rerender(<Page type={WEEK} />);
  rerender(<Page type={MONTH} />);
  // In order, these come from the first rendering, the press on 11, the change to weeks and the
  // change to months.
  expect(change.mock.calls.flat()).toEqual([
    '2025-05-12',
    '2025-05-11',
    '2025-05-11',
    '2025-05-01',
  ]);
  expect(snap).toHaveBeenCalledExactlyOnceWith('2025-05-11');
});

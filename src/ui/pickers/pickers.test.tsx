/*
 * Renders the wheels into a DOM and turns them as a user would, by clicks and keys. Wheels are
 * found by their slider role and label, and their state is read from the text that screen readers
 * get. What the caller hears is checked with mock functions, mostly down to the exact number of
 * calls.
 */
import { fireEvent, render, screen, within } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { DatePattern } from '@/app/config/dateOrders';
import { DatePicker } from './DatePicker';
import { MultiPicker } from './MultiPicker';
import { Picker } from './Picker';

/**
 * Both ends are included; the labels are texts while the values stay numbers.
 */
const rows = (from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, i) => (
    <Picker.Item key={i} label={String(from + i)} value={from + i} />
  ));
const wheel = (name: string) => screen.getByRole('slider', { name });
const shown = (name: string) => wheel(name).getAttribute('aria-valuetext');

describe('a wheel', () => {
  test('shows the value of its caller, draws only the rows around it, and reports the row that is pressed', () => {
    const choose = vi.fn();
    render(
      <Picker accessibilityLabel="Height" selectedValue={175} onValueChange={choose}>
        {rows(60, 300)}
      </Picker>,
    );
    expect(shown('Height')).toBe('175');
    // 200 lies 25 rows away from 175, too far to be drawn.
    expect(within(wheel('Height')).queryByText('200')).toBeNull();
    fireEvent.click(within(wheel('Height')).getByText('177'));
    expect(choose).toHaveBeenCalledExactlyOnceWith(177);
  });

  test('stands on its first row when no item has the value, a text being no number', () => {
    render(
      <Picker<unknown> accessibilityLabel="Height" selectedValue="62">
        {rows(60, 70)}
      </Picker>,
    );
    expect(shown('Height')).toBe('60');
  });

  test('takes new items of the same number', () => {
    const choose = vi.fn();
    const picker = (from: number) => (
      <Picker accessibilityLabel="Year" selectedValue={from} onValueChange={choose}>
        {rows(from, from + 5)}
      </Picker>
    );
    // The number of rows and the chosen place, 0, stay the same, so only the items tell the two
    // renders apart. A wheel that held on to the old ones would report 11 instead of 21.
    const { rerender } = render(picker(10));
    rerender(picker(20));
    fireEvent.keyDown(wheel('Year'), { key: 'ArrowDown' });
    expect(choose).toHaveBeenCalledExactlyOnceWith(21);
  });

  test('reports the item itself where two have the same label', () => {
    const choose = vi.fn();
    render(
      <Picker accessibilityLabel="City" selectedValue="cr" onValueChange={choose}>
        <Picker.Item label="San Jose" value="cr" />
        <Picker.Item label="San Jose" value="us" />
      </Picker>,
    );
    // A choice looked up by its label would find the first San Jose and report "cr".
    fireEvent.keyDown(wheel('City'), { key: 'End' });
    expect(choose).toHaveBeenCalledExactlyOnceWith('us');
  });
});

test('wheels without a value stand on their first rows, and report all values', () => {
  const choose = vi.fn();
  render(
    <MultiPicker onValueChange={choose}>
      <Picker accessibilityLabel="Whole">{rows(36, 42)}</Picker>
      <Picker accessibilityLabel="Tenth">{rows(0, 9)}</Picker>
    </MultiPicker>,
  );
  // Neither wheel was given a value, so `MultiPicker` takes 36 and 0 from the first items. Turning
  // the second wheel replaces the 0 by 1, and the 36 is reported along with it.
  fireEvent.keyDown(wheel('Tenth'), { key: 'ArrowDown' });
  expect(choose).toHaveBeenCalledExactlyOnceWith([36, 1], 1);
});

describe('date wheels', () => {
  beforeEach(() => {
    // Today is 17 December 2025. Only `Date` is replaced; timers keep running as usual.
    vi.useFakeTimers({ now: new Date(2025, 11, 17, 12), toFake: ['Date'] });
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  // The number is the place of the month wheel, which the callback gets with the date. An order
  // that is missing or has no entry of its own puts the day first.
  test.each([
    [DatePattern.YYMMDD, ['Year', 'MONTH', 'DAY'], 1],
    [DatePattern.DDMMYY, ['DAY', 'MONTH', 'Year'], 1],
    [DatePattern.MMDDYY, ['MONTH', 'DAY', 'Year'], 0],
    [undefined, ['DAY', 'MONTH', 'Year'], 1],
  ])(
    'stand in the order of the phone (%s), and shorten the day to the month',
    (order, names, at) => {
      const turn = vi.fn();
      render(<DatePicker date={['31', '0', '2024']} dateFormat={order} onValueChange={turn} />);
      expect(
        screen.getAllByRole('slider').map((found) => found.getAttribute('aria-label')),
      ).toEqual(names);
      fireEvent.keyDown(wheel('MONTH'), { key: 'ArrowDown' });
      // 31 January 2024 moves to February of a leap year, so the day drops to 29. The turn already
      // reports the shortened date, and the effect of `DatePicker` finds nothing left to tell: one
      // call, not two.
      expect(turn.mock.calls).toEqual([[['29', '1', '2024'], at]]);
      expect(shown('DAY')).toBe('29');
    },
  );

  test('offer no birthday after today', () => {
    const turn = vi.fn();
    render(<DatePicker isBirthdayPicker date={['25', '11', '2024']} onValueChange={turn} />);
    fireEvent.keyDown(wheel('Year'), { key: 'End' });
    // The last year offered is 2025. The turn first reports 25 December 2025 as it stands; that is
    // after today, so the effect then reports the 1st, with 0 as the place of the day wheel.
    expect(turn.mock.calls).toEqual([
      [['25', '11', '2025'], 2],
      [['1', '11', '2025'], 0],
    ]);
    fireEvent.keyDown(wheel('DAY'), { key: 'End' });
    expect(shown('DAY')).toBe('17');
  });
});

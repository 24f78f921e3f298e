/*
 * Drives the carousels through their accessible roles, names and value text, as a user of a screen
 * reader would meet them. The clock stands still during each test, so the lists that end today
 * have a known last slide.
 */
import { fireEvent, render, screen, within } from '@testing-library/react';
import dayjs from 'dayjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { DayItem } from '@/app/utils/dates/carousels';
import { DayCarousel, WeekCarousel } from './DatedCarousels';
import { PureMonthCarousel, PureYearCarousel } from './PureCarousels';

beforeEach(() => {
  // Noon on 14 May 2025, as months count from 0. Faking Date alone leaves setTimeout and the other
  // timers running as usual.
  vi.useFakeTimers({ now: new Date(2025, 4, 14, 12), toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * The text of the chosen slide, read from the slider with that name.
 */
const chosen = (name: string) =>
  screen.getByRole('slider', { name }).getAttribute('aria-valuetext');

// 2015 is not in the list, so the start is the last year; 2016 is found.
test.each([
  [2015, '2025'],
  [2016, '2016'],
])('the years begin at %i with %s', (year, expected) => {
  render(<PureYearCarousel defaultValue={year} />);
  expect(chosen('Year')).toBe(expected);
});

// December has the value 11, so 12 matches nothing and the last slide is chosen, which is December
// as well.
test('all months are offered in any year, and one that there is not is the last', () => {
  const choose = vi.fn();
  render(<PureMonthCarousel defaultValue={12} onChange={choose} />);
  expect(chosen('MONTH')).toBe('December');
  fireEvent.click(screen.getByText('November'));
  expect(choose).toHaveBeenCalledExactlyOnceWith({ month: 'November', value: 10 });
});

// The first click on 12 reports a change and no press; the second presses and reports no change.
// The 12th is two days from the 14th, too near for the button, and the 11th is three.
test('a day is snapped to first and pressed then, and the way back to today opens after three', () => {
  const days: string[] = [];
  const press = vi.fn();
  render(
    <DayCarousel
      onChange={({ day }: DayItem) => days.push(day)}
      onPress={([day]) => press(dayjs(day).format('YYYY-MM-DD'))}
    />,
  );
  const strip = within(screen.getByRole('slider', { name: 'DAY' }));
  fireEvent.click(strip.getByText('12'));
  expect([days, press.mock.calls]).toEqual([['12'], []]);
  expect(screen.queryByRole('button', { name: 'TODAY' })).toBeNull();
  fireEvent.click(strip.getByText('12'));
  expect(press).toHaveBeenCalledExactlyOnceWith('2025-05-12');
  fireEvent.click(strip.getByText('11'));
  fireEvent.click(screen.getByRole('button', { name: 'TODAY' }));
  expect(days).toEqual(['12', '11', '14']);
  expect(chosen('DAY')).toBe('Wednesday 14 May');
});

// 29 April to 5 May has five days in May and is its week 1; 27 May to 2 June has five in May again
// and is week 5. The one call of onChange comes from the move, not from the first render.
test('a week belongs to the month of most of its days, and another period is followed', () => {
  const change = vi.fn();
  const week = (start: string) => (
    <WeekCarousel onChange={change} defaultValue={[dayjs(start), dayjs(start).add(6, 'day')]} />
  );
  const { rerender } = render(week('2016-04-29'));
  expect(chosen('WEEK')).toBe('WEEK 1 May');
  rerender(week('2016-05-27'));
  expect(chosen('WEEK')).toBe('WEEK 5 May');
  expect(change).toHaveBeenCalledOnce();
});

test('a carousel without its colours hears nothing', () => {
  const change = vi.fn();
  render(<DayCarousel activeColor="" onChange={change} />);
  fireEvent.click(screen.getByText('12'));
  expect(change).not.toHaveBeenCalled();
});

/*
 * Checks what the wheels offer and where a date outside the bounds is led, with one pair of bounds
 * for all cases: 17 March 2020 to 5 November 2026, as months count from 0.
 */
import { describe, expect, test } from 'vitest';
import { dateArray, heldDate, offeredDate, offeredDates } from './offeredDates';

const min = heldDate(['17', '2', '2020']);
const max = heldDate(['5', '10', '2026']);

describe('the wheels of a date', () => {
  test.each([
    ['the earliest month', ['20', '2', '2020'], { month: [2, 11], day: [17, 31] }],
    ['the earliest year', ['1', '3', '2020'], { month: [2, 11], day: [1, 30] }],
    ['a leap year', ['1', '1', '2024'], { month: [0, 11], day: [1, 29] }],
    ['the latest month', ['1', '10', '2026'], { month: [0, 10], day: [1, 5] }],
  ])('offer what the bounds allow in %s', (_, date, expected) => {
    expect(offeredDates(heldDate(date), min, max)).toEqual({ year: [2020, 2026], ...expected });
  });

  // Year, month and day are bounded in this order. 9 January 2020 first becomes March, where 9
  // lies before the 17th, so the 17th is taken; 25 November 2026 is too late and falls to the 1st,
  // not to the 5th.
  test.each([
    [
      ['25', '10', '2026'],
      ['1', '10', '2026'],
    ],
    [
      ['3', '2', '2020'],
      ['17', '2', '2020'],
    ],
    [
      ['9', '0', '2020'],
      ['17', '2', '2020'],
    ],
    [
      ['9', '4', '2031'],
      ['9', '4', '2026'],
    ],
    [
      ['29', '1', '2024'],
      ['29', '1', '2024'],
    ],
  ])('lead %j to %j', (date, expected) => {
    expect(dateArray(offeredDate(heldDate(date), min, max))).toEqual(expected);
  });
});

/*
 * Checks the calculations behind the summary charts without rendering anything: axis ticks and
 * labels, the choice of points, finger gestures, the angles of a night, unit conversion and
 * temperature bands. Most cases sit on a limit, such as a tie, an empty list or the end of the
 * day, so a changed comparison shows up here.
 */
import { describe, expect, test } from 'vitest';
import { DATETYPE } from '@/app/config/activityTypes';
import { IMPERIAL, METRIC } from '@/app/config/measurement';
import { spanOf } from '@/sync/periods/spanOf';
import { bandOf } from '../temperatureScale';
import { dayAxis, hoursText, periodAxis, WHOLE_DAY, type Axis, type Range } from './charts/axes';
import { Fingers, valueAt, type Sight } from './charts/Fingers';
import { activeWindow, inSight, marked, nearest } from './charts/points';
import { shownValues } from './shownValues';
import { dialAngles } from './sleep/dialAngles';

/**
 * Empty labels are dropped, so a tick without text, such as an odd hour on the 24-hour clock,
 * doesn't appear in the expected string.
 */
const labels = ({ ticks, label }: Axis) => ticks.map(label).filter(Boolean).join(' ');
const day = periodAxis(spanOf(['2023-02-01'], DATETYPE.DAY), false);

// The last range spans 214.6 minutes, just over `CLOSE_BY`, so the step is 240. Its first tick is
// 490.5 rounded up to the full hour, 540, and the next, 780, is already out of sight: only 9am is
// left.
test.each<[Range, boolean, string]>([
  [WHOLE_DAY, false, '0 2 4 6 8 10 12 14 16 18 20 22 24'],
  [WHOLE_DAY, true, '12am 4am 8am 12pm 4pm 8pm 12am'],
  [[480, 540], true, '08:00 08:10 08:20 08:30 08:40 08:50 09:00'],
  [[481.37, 511.2], false, '08:05 08:10 08:15 08:20 08:25 08:30'],
  [[490.5, 705.1], true, '9am'],
])('the minutes %j, with the 12-hour clock %s, are labelled %s', (range, is12hours, shown) => {
  expect(labels(dayAxis(range, is12hours))).toBe(shown);
});

// February's last index is 27, so the steps of five end by 24 and the 26th is left out before the
// 28th. In March they reach 25, and the 31st follows.
test.each([
  ['2023-02-01', '1st 6th 11th 16th 21st 28th'],
  ['2023-03-01', '1st 6th 11th 16th 21st 26th 31st'],
])('the month of %s is labelled %s', (first, shown) => {
  expect(labels(periodAxis(spanOf([first], DATETYPE.MONTH), false))).toBe(shown);
});

// Each case gives the values by hour, then the expected range and number of points. Hours 8 to 18
// gain a neighbour on each side, which makes 7 to 19, or 13 points. With all zeros or no values
// the whole axis is kept.
test.each<[string, number[], Range, number]>([
  [
    'from 8 to 18',
    Array.from({ length: 24 }, (_, hour) => Number(hour >= 8 && hour <= 18)),
    [7, 19],
    13,
  ],
  ['none', Array(24).fill(0), [0, 24], 24],
  ['at midnight alone', [5, ...Array(23).fill(0)], [0, 1], 2],
  ['unknown', [], [0, 24], 0],
])('steps %s are drawn over their own hours', (_, values, range, count) => {
  const { axis, points } = activeWindow(values, day);
  expect([axis.range, points.length]).toEqual([range, count]);
});

test('a finger chooses the nearest point, and the marker stands only near one', () => {
  const points = [100, 200, 300, 900].map((x) => ({ x, y: 70 }));
  // 150 lies exactly between 100 and 200 and goes to the later one; 1400 is past the end and gets
  // the last point.
  expect([0, 149, 150, 1400].map((x) => nearest(points, x)?.x)).toEqual([100, 100, 200, 900]);
  // A tenth of the day is 144 minutes. 250 is 50 away from both 200 and 300, and the stable sort
  // keeps the earlier; 600 is 300 away from its nearest point and gets none.
  expect([250, 600].map((x) => marked(points, x, WHOLE_DAY)?.x)).toEqual([200, undefined]);
  expect(inSight(points, [190, 210]).map(({ x }) => x)).toEqual([100, 200, 300]);
  expect(inSight(points, [1000, 1100]).map(({ x }) => x)).toEqual([900]);
});

describe('fingers on a plot that is 300 wide', () => {
  const sight = (range: Range, closest?: number): Sight => ({
    range,
    whole: WHOLE_DAY,
    width: 300,
    closest,
  });
  // The first move must report nothing, as it only sets where the fingers start; the outcome is
  // that of the second. Each gesture needs its own `Fingers`.
  function gesture(from: number[], to: number[], on: Sight) {
    const fingers = new Fingers();
    const at = (places: number[]) => places.map((x) => ({ x, y: 0 }));
    expect(fingers.move(at(from), on)).toEqual({});
    return fingers.move(at(to), on);
  }

  // At 300 wide, a finger at 150 reads minute 720 of the whole day. Over a 60-minute part, 50 to
  // the right is 10 minutes back, from 600 to 590.
  test.each<[string, number[], number[], Sight, object]>([
    ['one reads the whole day', [0], [150], sight(WHOLE_DAY, 30), { mark: 720 }],
    ['one pans a part', [100], [150], sight([600, 660], 30), { range: [590, 650] }],
    ['panning stops at the end', [250], [0], sight([1370, 1430], 30), { range: [1380, 1440] }],
    ['two stop at the smallest span', [140, 160], [100, 200], sight([600, 632], 30), {}],
    [
      'two go back to the whole day',
      [0, 300],
      [149, 151],
      sight([100, 1300], 30),
      { range: WHOLE_DAY },
    ],
    ['two zoom no week', [140, 160], [100, 200], sight(WHOLE_DAY), {}],
    ['three do nothing', [1, 2, 3], [50, 100, 200], sight([600, 660], 30), {}],
  ])('%s', (_, from, to, on, outcome) => {
    expect(gesture(from, to, on)).toEqual(outcome);
  });

  test('what lies between two of them stays there', () => {
    const { range = WHOLE_DAY } = gesture([90, 110], [50, 150], sight(WHOLE_DAY, 30));
    // The fingers part by 80 more, which is 384 of 1440 minutes at this width, and 1440 - 384 =
    // 1056.
    expect(range[1] - range[0]).toBeCloseTo(1056);
    // Both pairs have their middle at 100, which is minute 480 of the whole day and has to remain
    // so after the zoom.
    expect(valueAt(100, sight(range))).toBeCloseTo(480);
  });
});

// 22:00 is 660 on the dial, less a full turn of 720 as the date changes: -60. The second END in a
// row adds no arc, and neither does the last BEGIN, which has no end, though its 09:30 still sets
// the end angle of 285.
test('a night before midnight begins below 0, and each sleep has its arc', () => {
  const points = [
    ['04T22:00', 'BEGIN'],
    ['05T06:30', 'END'],
    ['05T07:00', 'END'],
    ['05T08:00', 'BEGIN'],
    ['05T09:00', 'END'],
    ['05T09:30', 'BEGIN'],
  ].map(([time, type = '']) => ({ time: `2024-03-${time}:00`, type }));
  expect(dialAngles(points)).toEqual({
    startAngle: -60,
    endAngle: 285,
    angles: [
      [-60, 195],
      [240, 270],
    ],
  });
  expect(dialAngles(points.slice(0, 1))).toEqual({ startAngle: 0, endAngle: 0, angles: [[0, 0]] });
  expect([7.1, 7.5, 0].map(hoursText)).toEqual(['07:06h', '07:30h', '00:00h']);
});

test('miles and °F are shown with one decimal, and a missing temperature stays 0', () => {
  expect(shownValues('DISTANCE', { value: 5, data: [] }, IMPERIAL).value).toBe(3.1);
  const measured = {
    value: 36.66,
    data: [{ value: 0 }, { value: 37 }],
    minRate: 36.24,
    maxRate: 37,
  };
  // 36.66 °C is 97.988 °F and is shown as 98. The reading of 0 must not turn into 32.
  expect(shownValues('BODY_TEMPERATURE', measured, IMPERIAL)).toEqual({
    value: 98,
    data: [{ value: 0 }, { value: 98.6 }],
    minRate: 97.2,
    maxRate: 98.6,
  });
  // Both limits belong to the normal band: 35.8 and 37.2 are still normal, a tenth beyond is not.
  expect([35.7, 35.8, 37.2, 37.3].map((value) => bandOf(value, METRIC))).toEqual([
    'Low',
    'normal',
    'normal',
    'high',
  ]);
  expect([99, 99.1].map((value) => bandOf(value, IMPERIAL))).toEqual(['normal', 'high']);
});

/*
 * Checks the arithmetic behind the charts by calling its functions directly, with no component
 * rendered. Ring, read-out, value axis, label spacing and night strip are each tested on their
 * own, with no state shared between the tests.
 */
import { expect, test, vi } from 'vitest';
import { progressPath } from './progressPath';
import { nothingRead, readAt, readOutScale } from './readOut';
import { stripOrigin, stripPlace } from './stageSegment';
import { valueDomain, valueTicks } from './valueScale';
import { roomyLabels } from './XAxis';

// The gap of 0.01 in the rate makes 0.036 degrees: 50 ends at 179.964, just under the half turn,
// and so still has the large-arc flag 0.
test.each([
  [100, 359.964, 1],
  [50, 179.964, 0],
  [0, 0, 0],
  [-5, 0, 0],
])('a rate of %i fills the ring to %f degrees', (rate, angle, large) => {
  // The last two numbers of the path are the arc's end point. Measured from the centre at 60,
  // atan2 gives its angle clockwise from the top, negative on the left half until 360 is added.
  const [x = NaN, y = NaN] = progressPath(60, 50, rate).split(' ').slice(-2).map(Number);
  const end = (Math.atan2(x - 60, 60 - y) * 180) / Math.PI;
  expect((end + 360) % 360).toBeCloseTo(angle, 3);
  expect(progressPath(60, 50, rate)).toMatch(new RegExp(`^M 60 60 m 0 -50 A 50 50 0 ${large} 1 `));
});

test('the read-out picks the nearest point, and keeps to the ends beyond them', () => {
  // The 24 points lie between 20 and 280. Position 150 inverts to 11.5 and rounds to point 12,
  // while 0 and 400 are clamped to the ends.
  const scale = readOutScale([0, 23], 300);
  const data = Array.from({ length: 24 }, (_, x) => ({ x, y: x + 1 }));
  const labels = { xFormatLabel: String, yFormatLabel: (y: number) => y * 10 };
  const at = (position: number) => readAt(nothingRead, position, scale, data, labels).bubble;
  expect([0, 20, 150, 280, 400].map((position) => at(position)?.x)).toEqual([
    '0',
    '0',
    '12',
    '23',
    '23',
  ]);
  expect(at(150)).toEqual({ x: '12', y: 130, locationX: scale(12) });
});

test('a point without a value hides the read-out and leaves a hidden one alone', () => {
  const scale = readOutScale([0, 2], 300);
  const data = [7, 0, 9].map((y, x) => ({ x, y }));
  const labels = { xFormatLabel: String, yFormatLabel: String };
  const shown = readAt(nothingRead, 0, scale, data, labels);
  const hidden = readAt(shown, 150, scale, data, labels);
  expect(hidden).toEqual({ label: '1', bubble: null });
  // toBe asks for the very object passed in, not an equal one: there is no bubble to hide here,
  // and below the finger is still on the point already shown.
  expect(readAt(nothingRead, 150, scale, data, labels)).toBe(nothingRead);
  expect(readAt(shown, 10, scale, data, labels)).toBe(shown);
});

// A given end only widens the range, so a max of 80 does not cut off the 90. Equal ends would
// leave the axis no length: 70 is spread by a tenth to either side, and 0 becomes 0 to 1.
test.each([
  [{ values: [60, 90] }, [60, 90]],
  [{ values: [60, 90], min: 0, max: 80 }, [0, 90]],
  [{ values: [] }, [0, 1]],
  [{ values: [0, 0] }, [0, 1]],
  [{ values: [70] }, [63, 77]],
])('the value axis for %j reaches over %j', (range, expected) => {
  expect(valueDomain(range)).toEqual(expected);
});

// Ticks come from the plain ends, not from the widened domain, so an empty day is labelled 0 and
// not with steps up to 1.
test('a day without values has no invented ones beside its axis', () => {
  expect(valueTicks({ values: [] })).toEqual([0]);
  expect(valueTicks({ values: [0, 0, 0] }, 4)).toEqual([0]);
  expect(valueTicks({ values: [], min: 0, max: 200 }, 2)).toEqual([0, 100, 200]);
});

test('labels never touch, and none is cut at the edges', () => {
  const labels = Array.from({ length: 288 }, (_, i) => ({ at: (i * 300) / 287, text: '00:00' }));
  const shown = roomyLabels(labels, 300, 10);
  const width = 5 * 0.55 * 10;
  expect(shown.length).toBeGreaterThan(5);
  shown.forEach(({ at }, i) => {
    // The first label has no neighbour; -99 makes that limit negative, so the left edge alone
    // counts.
    expect(at).toBeGreaterThanOrEqual(Math.max(width / 2, (shown[i - 1]?.at ?? -99) + width));
    expect(at).toBeLessThanOrEqual(300 - width / 2);
  });
});

// A time before 18:00 belongs to the evening before, so 17:59 lies 23.983 hours in, beyond the
// strip's sixteen.
test.each([
  ['2025-05-14T18:00:00', 0],
  ['2025-05-14T23:00:00', 5 / 16],
  ['2025-05-15T02:00:00', 8 / 16],
  ['2025-05-15T17:59:00', 23.983 / 16],
])('a night from %s begins at %f of its strip', (time, place) => {
  expect(stripPlace(time, stripOrigin(time))).toBeCloseTo(place, 3);
});

// Zurich sets its clocks forward on the first day and back on the second, so 18:00 to 07:00 lasts
// 12 or 14 real hours. Read off the texts it is 13 both times.
test.each(['2024-03-31', '2024-10-27'])(
  'who wakes at seven on %s, wakes under that hour',
  (day) => {
    vi.stubEnv('TZ', 'Europe/Zurich');
    const before = `${day.slice(0, 8)}${Number(day.slice(8)) - 1}`;
    expect(stripPlace(`${day}T07:00:00`, stripOrigin(`${before}T23:00:00`))).toBe(13 / 16);
    vi.unstubAllEnvs();
  },
);

/*
 * Drives a Glide by hand on a faked clock and records in aims what it reports: undefined when it
 * is held, a row when it is let go. Drags, pauses and frames share that clock, so speeds and
 * landing rows come out exactly.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Glide } from './Glide';

const frame = 16;
let aims: (number | undefined)[];

beforeEach(() => {
  vi.useFakeTimers({ now: 0 });
  // Frames become timers 16 ms apart that pass on the faked time. Their ids are timer ids, which
  // is why clearTimeout can cancel them.
  vi.stubGlobal('requestAnimationFrame', (step: (now: number) => void) =>
    setTimeout(() => step(Date.now()), frame),
  );
  vi.stubGlobal('cancelAnimationFrame', clearTimeout);
  aims = [];
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

function list(row: number) {
  const glide = new Glide({ itemSize: 40, count: 100 }, row);
  glide.listen(
    () => {},
    (row) => aims.push(row),
  );
  return glide;
}

/** Drags by so many points a frame. */
function drag(glide: Glide, steps: number[]) {
  glide.hold(Date.now());
  let distance = 0;
  for (const step of steps) {
    vi.advanceTimersByTime(frame);
    distance += step;
    glide.drag(distance, Date.now());
  }
}

// The first throw goes from 400 to 480 in 64 ms, a speed of 1.25. Over 400 ms that adds 500, and
// 980 / 40 = 24.5 rounds to row 25. The pause of 200 ms outlasts the memory of 80, so that list
// goes from 430 to the nearest row, 11.
test.each([
  ['set down between two rows', 10, [10, 10, 10], 200, 11],
  ['thrown', 10, [20, 20, 20, 20], 0, 25],
  ['thrown back', 50, [-20, -20, -20, -20], 0, 36],
  ['thrown beyond the last row', 95, [30, 30, 30, 30], 0, 99],
  ['pulled beyond the first row', 1, [-100, -100], 200, 0],
])(
  'a list that is %s tells its row when it is let go, and rests on it',
  (_, from, steps, pause, row) => {
    const glide = list(from);
    drag(glide, steps);
    vi.advanceTimersByTime(pause);
    expect(aims).toEqual([undefined]);
    glide.release(Date.now());
    expect(aims).toEqual([undefined, row]);
    vi.runAllTimers();
    expect([aims.length, glide.position]).toEqual([2, row * 40]);
  },
);

test('a finger stops a list that is under way, and nothing else moves it until it lifts', () => {
  const glide = list(10);
  glide.glideTo(30);
  vi.advanceTimersByTime(100);
  glide.hold(Date.now());
  const { position } = glide;
  // Ignored while the finger holds on. Neither call of glideTo reports a row, so aims has only the
  // hold and the release.
  glide.glideTo(50);
  vi.advanceTimersByTime(1000);
  expect(glide.position).toBe(position);
  glide.release(Date.now());
  vi.runAllTimers();
  expect(aims).toEqual([undefined, Math.round(position / 40)]);
});

test('rows of another height leave the same row in the middle', () => {
  const glide = list(10);
  glide.resize({ itemSize: 55, count: 100 });
  // Position 400 in rows of 40 is row 10, and 10 * 55 is 550.
  expect(glide.position).toBe(550);
});

/*
 * Tests the phone's track in a DOM by playing the platform's part: scrolling is imitated by
 * setting the shared position, and drags by calling the handlers found on React's internal nodes.
 * The faked timers then decide when the list counts as being at rest. What is checked is which
 * rows onAim hears and where the list is scrolled to.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Animated } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
// The phone's own, not its twin for browsers.
import { SnapTrack } from './SnapTrack.tsx';
import type { SnapTrackHandle } from './SnapTrackProps';

const ref = createRef<SnapTrackHandle>();
let position: Animated.Value;

/**
 * A changed onAim or itemSize passed to rerender updates the mounted track and doesn't build
 * another.
 */
const track = (onAim: (row: number | undefined) => void, itemSize = 40) => (
  <SnapTrack
    {...{ ref, position, onAim, itemSize }}
    horizontal={false}
    length={200}
    count={100}
    firstRow={0}
    onStep={() => {}}
    onActivate={() => {}}
    label="Year"
    valueText="0"
  >
    {null}
  </SnapTrack>
);

type Finger = Record<'onScrollBeginDrag' | 'onScrollEndDrag', (event: object) => void>;
interface Fiber {
  memoizedProps: Finger | null;
  return: Fiber;
}

/** Browsers tell nothing of the drags that phones report to a scrolled view. */
function fingerOn(list: Element): Finger {
  // React DOM keeps an element's fiber under a key with a random ending, so it is found by its
  // beginning.
  const key = Object.keys(list).find((name) => name.startsWith('__reactFiber$'));
  let fiber = (list as unknown as Record<string, Fiber>)[key ?? '']!;
  // Climbs from the DOM element to the nearest ancestor that was given the drag handlers. It
  // throws if there is none.
  while (!fiber.memoizedProps?.onScrollEndDrag) fiber = fiber.return;
  return fiber.memoizedProps;
}

beforeEach(() => {
  vi.useFakeTimers();
  position = new Animated.Value(0);
});
afterEach(() => {
  vi.useRealTimers();
});

test('a list that was drawn anew while it was under way tells its caller of now', () => {
  const before = vi.fn();
  const now = vi.fn();
  const { rerender } = render(track(before));
  // The list moves to row 3 under the old callback, and the new one arrives before the timers run.
  // The row must go to the new one alone.
  act(() => position.setValue(3 * 40));
  rerender(track(now));
  vi.runAllTimers();
  expect([before.mock.calls, now.mock.calls]).toEqual([[], [[3]]]);
});

test('a list whose rows grow goes to its row once they have, and chooses no other before', () => {
  const rest = vi.fn();
  const { rerender } = render(track(rest, 30));
  rerender(track(rest, 40));
  const list = screen.getByRole('slider').firstElementChild!;
  // Asked for before the layout of the taller rows is reported, so the jump can't be completed
  // yet. The old end, 99 * 30 = 2970, would count as row 74 in rows of 40, and that row must not
  // be told.
  act(() => ref.current?.jumpTo(90));
  // Android stops at the end of the old rows.
  list.scrollTop = 99 * 30;
  act(() => position.setValue(99 * 30));
  vi.runAllTimers();
  expect(rest).not.toHaveBeenCalled();

  const rows = list.firstElementChild as unknown as { __reactLayoutHandler: (e: object) => void };
  // react-native-web keeps the onLayout handler on the element under this name. The height equals
  // 100 rows of 40 plus 160, the length of 200 less one row. Only now can the list reach 90 * 40 =
  // 3600.
  act(() => rows.__reactLayoutHandler({ nativeEvent: { layout: { width: 90, height: 4160 } } }));
  expect(list.scrollTop).toBe(90 * 40);
  act(() => position.setValue(list.scrollTop));
  vi.runAllTimers();
  expect(rest.mock.calls).toEqual([[90]]);
});

const row = (at: number) => ({ x: 0, y: at * 40 });
// Each case lets go at row 3 and has to announce row 20, either from the resting place it is told
// or from the velocity. In the last one the list runs on to row 23 all the same.
test.each([
  ['iOS tells where it will rest', { targetContentOffset: row(20) }, 20],
  ['Android tells how fast the finger went', { velocity: { x: 0, y: -2 } }, 20],
  ['Android reckoned another row', { velocity: { x: 0, y: -2 } }, 23],
])('the row that a throw leads to counts from then on: %s', (_, told, rests) => {
  const aim = vi.fn();
  render(track(aim));
  const list = screen.getByRole('slider').firstElementChild!;
  const finger = fingerOn(list);
  finger.onScrollBeginDrag({});
  act(() => position.setValue(3 * 40));
  finger.onScrollEndDrag({ nativeEvent: { contentOffset: row(3), ...told } });
  // Undefined came with the start of the drag, and 20 as soon as the finger lifted, before the
  // list moved on.
  expect(aim.mock.calls).toEqual([[undefined], [20]]);
  // Half a row every 100 ms imitates the glide; the rows it passes must not be reported.
  for (let at = 3; at <= rests; at += 0.5) {
    act(() => position.setValue(at * 40));
    vi.advanceTimersByTime(100);
  }
  vi.advanceTimersByTime(1000);
  // A list that came to rest elsewhere is scrolled back to the announced row, and row 23 is never
  // told.
  if (rests !== 20) expect(list.scrollTop).toBe(20 * 40);
  act(() => position.setValue(20 * 40));
  vi.runAllTimers();
  // Compared as sets, since row 20 may be told again at rest.
  expect(new Set(aim.mock.calls.flat())).toEqual(new Set([undefined, 20]));
});

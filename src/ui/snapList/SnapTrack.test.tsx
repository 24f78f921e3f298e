import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { Animated } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
// The phone's own, not its twin for browsers.
import { SnapTrack } from './SnapTrack.tsx';
import type { SnapTrackHandle } from './SnapTrackProps';

const ref = createRef<SnapTrackHandle>();
let position: Animated.Value;

const track = (onRest: (row: number) => void, itemSize = 40) => (
  <SnapTrack
    {...{ ref, position, onRest, itemSize }}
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

beforeEach(() => {
  vi.useFakeTimers();
  position = new Animated.Value(0);
});
afterEach(() => {
  vi.useRealTimers();
});

test('a list that was drawn anew while it came to rest tells its caller of now', () => {
  const before = vi.fn();
  const now = vi.fn();
  const { rerender } = render(track(before));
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
  act(() => ref.current?.jumpTo(90));
  // Android stops at the end of the old rows.
  list.scrollTop = 99 * 30;
  act(() => position.setValue(99 * 30));
  vi.runAllTimers();
  expect(rest).not.toHaveBeenCalled();

  const rows = list.firstElementChild as unknown as { __reactLayoutHandler: (e: object) => void };
  act(() => rows.__reactLayoutHandler({ nativeEvent: { layout: { width: 90, height: 4160 } } }));
  expect(list.scrollTop).toBe(90 * 40);
  act(() => position.setValue(list.scrollTop));
  vi.runAllTimers();
  expect(rest.mock.calls).toEqual([[90]]);
});

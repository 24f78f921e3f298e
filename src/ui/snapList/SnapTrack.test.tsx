import { act, render } from '@testing-library/react';
import { createRef } from 'react';
import { Animated } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
// The phone's own, not its twin for browsers.
import { SnapTrack } from './SnapTrack.tsx';
import type { SnapTrackHandle } from './SnapTrackProps';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test('a list that was drawn anew while it came to rest tells its caller of now', () => {
  const position = new Animated.Value(0);
  const ref = createRef<SnapTrackHandle>();
  const track = (onRest: (row: number) => void) => (
    <SnapTrack
      {...{ ref, position, onRest }}
      horizontal={false}
      length={200}
      itemSize={40}
      count={10}
      firstRow={0}
      onStep={() => {}}
      onActivate={() => {}}
      label="Minutes"
      valueText="0"
    >
      {null}
    </SnapTrack>
  );
  const before = vi.fn();
  const now = vi.fn();
  const { rerender } = render(track(before));
  act(() => position.setValue(3 * 40));
  rerender(track(now));
  vi.runAllTimers();
  expect([before.mock.calls, now.mock.calls]).toEqual([[], [[3]]]);
});

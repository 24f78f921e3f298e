import { useLayoutEffect, useState } from 'react';
import {
  PanResponder,
  type GestureResponderEvent,
  type PanResponderGestureState,
} from 'react-native';

export type Gesture = Pick<PanResponderGestureState, 'dx' | 'dy' | 'numberActiveTouches'>;

interface Finger {
  onStart?: (event: GestureResponderEvent) => void;
  onMove: (gesture: Gesture) => void;
  /** Not lifted: another view has taken the touch. */
  onEnd: (gesture: Gesture, isLifted: boolean) => void;
}

function follow(captures: boolean) {
  let finger: Finger | undefined;
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onStartShouldSetPanResponderCapture: () => captures,
    onMoveShouldSetPanResponder: () => captures,
    onMoveShouldSetPanResponderCapture: () => captures,
    onPanResponderGrant: (event) => finger?.onStart?.(event),
    onPanResponderMove: (_, gesture) => finger?.onMove(gesture),
    onPanResponderRelease: (_, gesture) => finger?.onEnd(gesture, true),
    onPanResponderTerminate: (_, gesture) => finger?.onEnd(gesture, false),
  });
  return { panHandlers, listen: (next: Finger) => void (finger = next) };
}

/** The handlers of a view that follows a finger. One that captures leaves none to the views inside it. */
export function useFinger(finger: Finger, { captures = true } = {}) {
  const [{ panHandlers, listen }] = useState(() => follow(captures));
  useLayoutEffect(() => listen(finger));
  return panHandlers;
}

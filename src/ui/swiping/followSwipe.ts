import { PanResponder } from 'react-native';

/** A finger that has moved this far sideways means to swipe. */
const SLOP = 8;
/** It turns a page after so many points, or when it is thrown at so many a millisecond. */
const FAR = 60;
const FAST = 0.4;

interface SwipeListener {
  onMove: (distance: number) => void;
  /** 1 is to the right, -1 to the left, 0 was no swipe. */
  onEnd: (direction: number) => void;
}

/** Takes a finger that moves sideways from whatever it touched, and leaves one that moves up or down. */
export function followSwipe() {
  let listener: SwipeListener | undefined;
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
      Math.abs(dx) > Math.max(SLOP, Math.abs(dy)),
    onPanResponderMove: (_, { dx }) => listener?.onMove(dx),
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: (_, { dx, vx }) =>
      listener?.onEnd(Math.abs(dx) > FAR || vx * Math.sign(dx) > FAST ? Math.sign(dx) : 0),
    onPanResponderTerminate: () => listener?.onEnd(0),
  });
  return {
    handlers: panHandlers,
    listen(next: SwipeListener): void {
      listener = next;
    },
  };
}

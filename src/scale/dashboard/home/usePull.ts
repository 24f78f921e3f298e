/*
 * Turns the drags of a finger into a small downward shift and a call of `refresh`, then blocks
 * further pulls until its sign has been shown for two seconds.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import type { Gesture } from '../parts/useFinger';

const FAR = 150;
const LONGEST_SHIFT = 20;
const SHOWN_MS = 2000;

/** Pull to refresh. Every move adds the whole way since the finger went down, so a short pull is enough. */
export function usePull(refresh: () => void) {
  const [shift] = useState(() => new Animated.Value(0));
  const [isRefreshing, setIsRefreshing] = useState(false);
  const pull = useRef({ sum: 0, isBlocked: false });

  useEffect(() => {
    if (!isRefreshing) return;
    const timer = setTimeout(() => {
      pull.current.isBlocked = false;
      setIsRefreshing(false);
    }, SHOWN_MS);
    return () => clearTimeout(timer);
  }, [isRefreshing]);

  const onDrag = ({ dy }: Gesture, isReleased: boolean) => {
    const own = pull.current;
    if (isReleased) own.sum = 0;
    else if (!own.isBlocked && dy > 0) own.sum += dy;
    // Moves with a `dy` of 30, 50 and 80 add up to 160 and refresh, though the finger went only
    // 80.
    if (own.sum > FAR) {
      Object.assign(own, { sum: 0, isBlocked: true });
      setIsRefreshing(true);
      refresh();
    }
    // The shift stops growing at a sum of about 67.
    shift.setValue(Math.min(0.3 * own.sum, LONGEST_SHIFT));
  };
  return { shift, isRefreshing, onDrag };
}

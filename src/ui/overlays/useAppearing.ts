import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { mixin } from '../theme/mixin';

/**
 * Lets something come and go: a value that runs to 1 while it is visible and back to 0 after that, and whether it has
 * to be drawn at all.
 */
export function useAppearing(visible: boolean, duration = 200) {
  const [value] = useState(() => new Animated.Value(0));
  const [drawn, setDrawn] = useState(visible);
  if (visible && !drawn) setDrawn(true);

  useEffect(() => {
    const run = Animated.timing(value, { toValue: visible ? 1 : 0, ...mixin.animate(duration) });
    run.start(({ finished }) => {
      if (finished && !visible) setDrawn(false);
    });
    return () => run.stop();
  }, [value, visible, duration]);

  return { value, drawn };
}

/*
 * Draws a rounded frame with a fill whose width follows an animated value. A new `progress` starts
 * an animation of that value, and interpolation turns it into a width: 30 of 100 fills 0.3 of
 * `width`. Amounts above `total` run on past the full width, and the frame cuts off what sticks
 * out.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, View, type StyleProp, type ViewStyle } from 'react-native';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';

interface ProgressProps {
  progress?: number;
  /** The amount that fills the bar. */
  total?: number;
  /** Width of a full bar. */
  width?: number;
  easing?: (step: number) => number;
  easingDuration?: number;
  progressStyle?: StyleProp<ViewStyle>;
  customProgressColor?: string;
}

const grey = '#9e9e9e';
/**
 * The frame's border takes 1 above and 1 below, which is why the fill is 2 lower.
 */
const height = mixin.zoom(10);

/** A bar that runs to each new amount. */
export function Progress({
  progress = 0,
  total = 100,
  width = mixin.zoom(200),
  easing = Easing.inOut(Easing.ease),
  easingDuration = 500,
  progressStyle,
  customProgressColor = grey,
}: ProgressProps) {
  // Made once and kept for the life of the bar. It starts at the first amount, so the bar does not
  // run up from zero when it appears.
  const [shown] = useState(() => new Animated.Value(progress));
  useEffect(() => {
    // A negative amount leaves the fill where it is.
    if (progress < 0) return;
    // Starting on the same value ends an animation still under way, and the bar goes on from where
    // it had got to.
    Animated.timing(shown, {
      toValue: progress,
      easing,
      ...mixin.animate(easingDuration),
    }).start();
    // A bar moves for a new amount, not for another way of moving.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [shown, progress]);

  return (
    <View
      role="progressbar"
      aria-valuenow={progress}
      aria-valuemax={total}
      style={[
        {
          overflow: 'hidden',
          width: mixin.zoom(200),
          height,
          borderWidth: 1,
          borderRadius: height / 2,
          borderColor: grey,
          backgroundColor: themes.color.white,
        },
        progressStyle,
      ]}
    >
      <Animated.View
        style={{
          width: shown.interpolate({ inputRange: [0, total], outputRange: [0, width] }),
          height: height - 2,
          borderRadius: height / 2,
          backgroundColor: customProgressColor,
        }}
      />
    </View>
  );
}

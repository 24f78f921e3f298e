import type { Animated } from 'react-native';

/** How a row looks on its way past the middle: a value for each distance from it, counted in rows. */
export interface SnapLook {
  distance: readonly number[];
  opacity: readonly number[];
  scale: readonly number[];
  /** Moved along the axis, in parts of a row. */
  shift?: readonly number[];
}

const mirrored = (values: readonly number[], sign: 1 | -1) => [
  ...values
    .slice(1)
    .reverse()
    .map((value) => sign * value),
  ...values,
];

/** The style of one row, tied to the list's position. */
export function lookAt(
  look: SnapLook,
  position: Animated.Value,
  row: number,
  itemSize: number,
  horizontal: boolean,
) {
  const inputRange = mirrored(look.distance, -1).map((distance) => (row + distance) * itemSize);
  const over = (outputRange: number[]) =>
    position.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  const scale = over(mirrored(look.scale, 1));
  if (!look.shift) return { opacity: over(mirrored(look.opacity, 1)), transform: [{ scale }] };
  const shift = over(mirrored(look.shift, -1).map((part) => part * itemSize));
  return {
    opacity: over(mirrored(look.opacity, 1)),
    transform: [horizontal ? { translateX: shift } : { translateY: shift }, { scale }],
  };
}

/*
 * Draws a switch whose knob and track colour follow one animated number, 0 for off and 1 for on. A
 * press only reports the opposite of `value`; the knob moves when the parent passes the new
 * `value`, which runs the effect. If the parent keeps the old one, nothing moves.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Touchable } from '../basics/Touchable';
import { thumbSlop } from '../basics/thumbSlop';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';

interface SwitchProps {
  value: boolean;
  /** Hears the new position; the switch shows `value` and nothing else. */
  onConfirm: (value: boolean) => void;
  /** What is switched, for screen readers. */
  accessibilityLabel?: string;
}

const width = mixin.zoom(48);
const height = mixin.zoom(24);

export function Switch({ value, onConfirm, accessibilityLabel }: SwitchProps) {
  // Created once and at the current value, so the switch first appears in place, without sliding.
  const [position] = useState(() => new Animated.Value(value ? 1 : 0));
  useEffect(() => {
    const move = Animated.timing(position, { toValue: value ? 1 : 0, ...mixin.animate(160) });
    move.start();
    // A change during a move stops it, and the next one starts from where the knob is.
    return () => move.stop();
  }, [position, value]);

  const { green, pageBackgroundColor } = themes.color;
  const track = position.interpolate({
    inputRange: [0, 1],
    outputRange: [pageBackgroundColor, green],
  });
  const left = position.interpolate({ inputRange: [0, 1], outputRange: [0, width - height] });
  return (
    <Touchable
      accessibilityRole="switch"
      aria-checked={value}
      accessibilityLabel={accessibilityLabel}
      activeOpacity={0.8}
      hitSlop={thumbSlop(height)}
      onPress={() => onConfirm(!value)}
    >
      <Animated.View style={[styles.track, { backgroundColor: track }]}>
        <Animated.View style={[styles.knob, { transform: [{ translateX: left }] }]} />
      </Animated.View>
    </Touchable>
  );
}

/**
 * Offsets count from inside the track's border, so -2 lays the knob over that border, flush with
 * the track's edge.
 */
const styles = StyleSheet.create({
  track: {
    width,
    height,
    borderWidth: 2,
    borderRadius: mixin.zoom(16),
    borderColor: themes.color.normalTextColor,
  },
  knob: {
    position: 'absolute',
    top: -2,
    left: -2,
    width: height,
    height,
    borderWidth: 2,
    borderRadius: height / 2,
    borderColor: themes.color.normalTextColor,
    backgroundColor: themes.color.lightTextColor,
  },
});

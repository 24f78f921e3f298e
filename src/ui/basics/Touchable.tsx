import type { ComponentType } from 'react';
import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { HitArea } from './HitArea';

export interface TouchableProps extends Omit<TouchableOpacityProps, 'disabled' | 'hitSlop'> {
  /** How far beyond its edges it can be pressed; a thumb needs 44 points. */
  hitSlop?: number;
  /** Drawn in place of the pressable, with the same properties. */
  fallback?: ComponentType<TouchableOpacityProps>;
}

const noStyle = () => ({});

/** What can be pressed: it turns translucent under the finger, and it is enabled exactly when it hears a press. */
export function Touchable({ hitSlop = 0, fallback, children, ...rest }: TouchableProps) {
  const { onPress, onLongPress, onPressIn, onPressOut } = rest;
  const enabled = Boolean(onPress || onLongPress || onPressIn || onPressOut);
  const Pressable = fallback ?? TouchableOpacity;
  return (
    <Pressable
      accessibilityRole={enabled ? 'button' : undefined}
      activeOpacity={0.4}
      {...rest}
      disabled={!enabled}
      hitSlop={hitSlop}
    >
      {enabled && hitSlop > 0 && <HitArea slop={hitSlop} />}
      {children}
    </Pressable>
  );
}

// A press looks the same on every phone: Android's own ripples are none.
Touchable.SelectableBackground = noStyle;
Touchable.SelectableBackgroundBorderless = noStyle;
Touchable.Ripple = noStyle;
Touchable.canUseNativeForeground = () => false;

/*
 * Shows a round button that fades in and out at the right end of its parent. The shown flag goes
 * to useAppearing, which answers with the opacity and with whether to draw at all. The translated
 * label serves both as the visible text and as the accessible name.
 */
import { Animated, StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { Touchable } from '../basics/Touchable';
import { thumbSlop } from '../basics/thumbSlop';
import { useAppearing } from '../overlays/useAppearing';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';

interface TodayButtonProps {
  /**
   * Steers the fade; what is rendered depends on the drawn flag that comes back.
   */
  shown: boolean;
  /** Its diameter. */
  size: number;
  /** How long it takes to come and go, in ms. */
  duration?: number;
  onPress?: () => void;
  /** Of the place that it takes at the end of the dates. */
  style?: StyleProp<ViewStyle>;
}

/** The way back to today. */
export function TodayButton({ shown, size, duration, onPress, style }: TodayButtonProps) {
  const { value, drawn } = useAppearing(shown, duration);
  // Stands after the hook, because hooks must run in the same order on every render. While nothing
  // is drawn, nothing can be pressed either.
  if (!drawn) return null;
  // Its length picks the font size: the five letters of TODAY get 10, a word of six or more gets 6
  // to stay within the disc.
  const label = i18n.t('TODAY');
  return (
    <Animated.View style={[styles.place, style, { opacity: value }]}>
      <Touchable
        accessibilityLabel={label}
        onPress={onPress}
        hitSlop={thumbSlop(size)}
        style={[styles.button, { width: size, height: size, borderRadius: size / 2 }]}
      >
        <Text
          numberOfLines={1}
          style={[mixin.boldFont(label.length > 5 ? 6 : 10, themes.color.white), styles.label]}
        >
          {label}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

/**
 * The label's line height is the same for both font sizes, so a long word sits as high as a short
 * one.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, alignItems: 'center', justifyContent: 'center' },
  button: { alignItems: 'center', justifyContent: 'center', backgroundColor: themes.color.red },
  label: { lineHeight: mixin.zoom(14) },
});

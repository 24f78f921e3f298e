/*
 * Wraps a page so that it makes room for the keyboard, reports when that comes or goes, and lets a
 * tap outside the fields dismiss it. The props not named here go to the innermost view, so `style`
 * and `testID` land there and not on the outer one.
 */
import { useEffect, useRef } from 'react';
import { Pressable, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { dismissKeyboard, isInField, onKeyboard } from '@/platform/keyboard';
import { KeyboardAvoiding } from '@/platform/views/KeyboardAvoiding';
import type { ForceInset } from '../theme/themes';
import { SafeAreaView } from './SafeAreaView';

interface KeyboardSafeAreaViewProps extends ViewProps {
  /** Hears whether the keyboard covers part of the page. */
  onToggle?: (covered: boolean) => void;
  forceInset?: ForceInset;
  outerStyle?: StyleProp<ViewStyle>;
}

const fill = { flex: 1, alignSelf: 'stretch' } as const;

/** A page that stays above the on-screen keyboard; a tap beside the fields hides that. */
export function KeyboardSafeAreaView({
  onToggle,
  forceInset,
  outerStyle,
  ...inner
}: KeyboardSafeAreaViewProps) {
  // The subscription below is made once and would keep the first `onToggle` for good; through the
  // ref, refreshed after each render, it calls the latest.
  const toggled = useRef(onToggle);
  useEffect(() => {
    toggled.current = onToggle;
  });
  useEffect(
    () =>
      onKeyboard((height) => {
        if (!height) dismissKeyboard();
        // A height of 0 means hidden, so it reports false.
        toggled.current?.(height > 0);
      }),
    [],
  );
  return (
    <SafeAreaView forceInset={forceInset} style={[{ flex: 1, alignItems: 'stretch' }, outerStyle]}>
      <KeyboardAvoiding style={fill}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={(press) => isInField(press) || dismissKeyboard()}
          style={fill}
        >
          <View {...inner} />
        </Pressable>
      </KeyboardAvoiding>
    </SafeAreaView>
  );
}

/*
 * Draws one pressable row of a menu's panel, which closes the menu around it through the context
 * and then reports the choice.
 */
import type { PropsWithChildren } from 'react';
import { Text, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '../basics/Touchable';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { useMenu } from './MenuContext';

interface MenuOptionProps {
  /**
   * Drawn only when `children` is null or undefined.
   */
  text?: string;
  onSelect?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One choice: it closes the menu. */
export function MenuOption({
  text,
  onSelect,
  style,
  children,
}: PropsWithChildren<MenuOptionProps>) {
  const { closeMenu } = useMenu();
  return (
    <Touchable
      accessibilityRole="menuitem"
      style={[{ justifyContent: 'center', minHeight: 44, paddingHorizontal: 14 }, style]}
      onPress={() => {
        // Closing comes first: the menu goes even if `onSelect` throws, and what `onSelect` opens
        // comes after the request to close.
        closeMenu();
        onSelect?.();
      }}
    >
      {children ?? (
        <Text
          style={[
            mixin.regularFont(themes.fontSize.middle),
            { lineHeight: mixin.fontSize(themes.fontSize.middle + 4) },
          ]}
        >
          {text}
        </Text>
      )}
    </Touchable>
  );
}

import type { PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '../basics/Touchable';
import { useMenu } from './MenuContext';

interface MenuTriggerProps {
  /** Called as the menu opens. */
  onPress?: () => void;
  /** Keeps the menu closed until it has answered true. */
  mayOpen?: () => Promise<boolean>;
  /** It doesn't turn translucent under the finger. */
  quiet?: boolean;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** What opens the menu. */
export function MenuTrigger({
  onPress,
  mayOpen,
  quiet,
  style,
  accessibilityLabel,
  children,
}: PropsWithChildren<MenuTriggerProps>) {
  const { openMenu, opened, trigger } = useMenu();
  return (
    <View ref={trigger} collapsable={false} style={style}>
      <Touchable
        accessibilityLabel={accessibilityLabel}
        {...(quiet && { activeOpacity: 1 })}
        aria-expanded={opened}
        onPress={async () => {
          onPress?.();
          if (!mayOpen || (await mayOpen())) openMenu();
        }}
      >
        {children}
      </Touchable>
    </View>
  );
}

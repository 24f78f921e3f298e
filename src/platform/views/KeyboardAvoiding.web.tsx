import { useSyncExternalStore } from 'react';
import { View, type ViewProps } from 'react-native';
import { keyboardHeight, onKeyboard } from '../keyboard';

export function KeyboardAvoiding({ style, ...rest }: ViewProps) {
  // Read too, for the keyboard that came with the page.
  const covered = useSyncExternalStore(onKeyboard, keyboardHeight);
  return <View {...rest} style={[style, { paddingBottom: covered }]} />;
}

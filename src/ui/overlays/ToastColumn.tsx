import { useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { coveredBy, onKeyboard } from '@/platform/keyboard';
import { toasts } from './layers';

/** The toasts on the screen, the newest lowest. They let every touch through. */
export function ToastColumn() {
  const shown = useSyncExternalStore(toasts.watch, toasts.shown);
  // Most of them answer what was just typed, and would lie behind the keyboard.
  const [covered, setCovered] = useState(0);
  useEffect(() => onKeyboard(setCovered), []);
  const homeBar = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  return (
    <View
      pointerEvents="none"
      style={{
        position: 'absolute',
        bottom: 30 + coveredBy(covered, homeBar),
        left: 0,
        right: 0,
        alignItems: 'center',
        gap: 8,
      }}
    >
      {shown.map(({ key, element }) => (
        <View key={key}>{element}</View>
      ))}
    </View>
  );
}

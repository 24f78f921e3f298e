import { useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { toasts } from './layers';

/** The toasts on the screen, the newest lowest. They let every touch through. */
export function ToastColumn() {
  const shown = useSyncExternalStore(toasts.watch, toasts.shown);
  return (
    <View
      pointerEvents="none"
      style={{
        position: 'absolute',
        bottom: 30,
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

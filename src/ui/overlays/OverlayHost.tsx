import { useSyncExternalStore, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { layers } from './layers';
import { ToastColumn } from './ToastColumn';

/**
 * Draws the app and, above it, whatever was laid over the screens: cards, loading layers, menus, and the toasts on
 * top. It stands once, around everything that is drawn, inside the store's provider.
 */
export function OverlayHost({ children }: PropsWithChildren) {
  const shown = useSyncExternalStore(layers.watch, layers.shown);
  const top = shown.at(-1)?.key;
  return (
    <View style={styles.fill}>
      <View style={styles.fill} {...(top !== undefined && covered)}>
        {children}
      </View>
      {shown.map(({ key, element }) => (
        <View
          key={key}
          style={StyleSheet.absoluteFill}
          pointerEvents="box-none"
          {...(key !== top && covered)}
        >
          {element}
        </View>
      ))}
      <ToastColumn />
    </View>
  );
}

/** A screen reader passes over what the finger can't reach. */
const covered = { 'aria-hidden': true, importantForAccessibility: 'no-hide-descendants' } as const;

const styles = StyleSheet.create({ fill: { flex: 1, alignSelf: 'stretch' } });

import { useSyncExternalStore, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { FrontGuard } from '../basics/JustOpened';
import { layers } from './layers';
import { Plane } from './Plane';
import { ToastColumn } from './ToastColumn';

/**
 * Draws the app and, above it, whatever was laid over the screens: cards, loading layers, menus, and the toasts on
 * top. It stands once, around everything that is drawn, inside the store's provider.
 */
export function OverlayHost({ children }: PropsWithChildren) {
  const shown = useSyncExternalStore(layers.watch, layers.shown);
  const top = shown.findLast(({ open }) => open)?.key;
  return (
    <View style={styles.fill}>
      <Plane covered={top !== undefined} style={styles.fill}>
        {children}
      </Plane>
      {shown.map(({ key, element }) => (
        <Plane
          key={key}
          covered={key !== top}
          pointerEvents="box-none"
          style={StyleSheet.absoluteFill}
        >
          {element}
        </Plane>
      ))}
      <FrontGuard front={top} />
      <ToastColumn />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, alignSelf: 'stretch' } });

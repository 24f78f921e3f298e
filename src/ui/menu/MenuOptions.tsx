/*
 * Draws a menu's panel over the screens and finds its place. `MenuOptions` stays where it was
 * written and hands the panel to `Layer`, which passes it on to the host of all layers. There
 * `Panel` measures the trigger and itself, and `placePanel` turns both boxes into a position. The
 * open state comes from the menu's context, and closing goes back through it.
 */
import {
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type PropsWithChildren,
} from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { coveredBy, dismissKeyboard, keyboardHeight, onKeyboard } from '@/platform/keyboard';
import { Layer } from '../overlays/Layer';
import { useAppearing } from '../overlays/useAppearing';
import { useClosing } from '../overlays/useClosing';
import { themes } from '../theme/themes';
import { MenuContext, useMenu } from './MenuContext';
import { BackdropStyle } from './MenuProvider';
import { placePanel, type Box } from './placePanel';

interface MenuOptionsProps {
  /**
   * Laid over the panel's own look but under the computed place, so a `left` or `top` given here
   * has no effect once the panel is placed.
   */
  style?: StyleProp<ViewStyle>;
}

/** The panel that the trigger opens, above all screens. What it holds is made anew at each opening. */
export function MenuOptions({ style, children }: PropsWithChildren<MenuOptionsProps>) {
  const menu = useMenu();
  // Read here, since the panel is drawn under the overlay host, where a `MenuProvider` further
  // down the tree doesn't reach.
  const backdrop = useContext(BackdropStyle);
  const { value, drawn } = useAppearing(menu.opened, 120);
  if (!drawn) return null;
  // The context is provided a second time for the same reason: without it, `useMenu` would throw
  // in the panel and in its options.
  return (
    <Layer open={menu.opened}>
      <MenuContext.Provider value={menu}>
        <Panel appearing={value} backdrop={backdrop} style={style}>
          {children}
        </Panel>
      </MenuContext.Provider>
    </Layer>
  );
}

interface PanelProps extends MenuOptionsProps {
  appearing: Animated.Value;
  backdrop: StyleProp<ViewStyle>;
}

function Panel({ appearing, backdrop, style, children }: PropsWithChildren<PanelProps>) {
  const { opened, trigger, placement, closeMenu } = useMenu();
  const window = useWindowDimensions();
  const homeBar = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  // Both boxes are unknown at first. The panel must be drawn once before its size can be told.
  const [anchor, setAnchor] = useState<Box>();
  const [size, setSize] = useState<{ width: number; height: number }>();
  // A field that takes the focus as it is drawn brings the keyboard before anybody listens.
  const covered = useSyncExternalStore(onKeyboard, keyboardHeight);

  // Window coordinates, because the panel lies in a layer over the whole window and not in the
  // trigger's parent.
  useLayoutEffect(() => {
    trigger.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  }, [trigger]);
  useClosing(closeMenu, opened);

  // What the keyboard covers counts instead of the home bar, not on top of it. When `coveredBy`
  // gives 0, a window 667 high with a bar of 34 leaves 633.
  const room = {
    width: window.width,
    height: window.height - (coveredBy(covered, homeBar) || homeBar),
  };
  // Undefined until both measurements are in; until then `unplaced` keeps the panel invisible, so
  // it isn't seen jumping to its place.
  const place = anchor && size && placePanel(anchor, size, room, placement);
  // With the keyboard up, a press beside the panel calls `dismissKeyboard` and leaves the menu
  // open. Once `opened` is false, touches pass through the fading panel.
  return (
    <Animated.View
      pointerEvents={opened ? 'auto' : 'none'}
      style={[StyleSheet.absoluteFill, { opacity: appearing }]}
    >
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={covered ? dismissKeyboard : closeMenu}
        style={[StyleSheet.absoluteFill, styles.backdrop, backdrop]}
      />
      <Animated.View
        role="menu"
        onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
        style={[styles.panel, style, place ?? styles.unplaced]}
      >
        {children}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  panel: {
    position: 'absolute',
    minWidth: 160,
    paddingVertical: 6,
    borderRadius: 10,
    backgroundColor: themes.color.white,
    boxShadow: '0 6px 24px rgba(0, 0, 0, 0.18)',
  },
  unplaced: { opacity: 0 },
});

import {
  Animated,
  PanResponder,
  StyleSheet,
  type PanResponderGestureState,
  type View,
} from 'react-native';
import { alertOperations } from '@/ui/alerts/alertState';
import { measureComponent } from '@/ui/measureComponent';
import { ITEM_DIAMETER, Thumbnail } from './WatchfaceItem';

const DRAG_AFTER = 5;
const RADIUS = ITEM_DIAMETER / 2;

/** The design under the finger. */
export interface Held {
  imgSource: string;
  setIsDragged: (isDragged: boolean) => void;
  dropEvent: () => void;
}

/**
 * Follows a finger with a copy of the design, which floats in the alert's layer: the row would clip it. The handlers are
 * the whole page's, for a quick mouse has left the design by its first move.
 */
export function createDrag() {
  const place = new Animated.ValueXY();
  let target: View | null = null;
  let held: Held | undefined;
  let dropTop = Promise.resolve(Infinity);

  // The layer fills the window, as the page does: a place on the one is a place on the other.
  const follow = ({ moveX, moveY }: PanResponderGestureState) =>
    place.setValue({ x: moveX - RADIUS, y: moveY - RADIUS });
  function end() {
    alertOperations.closeAlert();
    held?.setIsDragged(false);
    held = undefined;
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture(_, { numberActiveTouches }) {
      if (numberActiveTouches <= 1) held = undefined;
      return false;
    },
    onMoveShouldSetPanResponderCapture: (_, { dy }) => !!held && Math.abs(dy) > DRAG_AFTER,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant(_, gesture) {
      if (target) dropTop = measureComponent(target).then((layout) => layout[5]);
      follow(gesture);
      held?.setIsDragged(true);
      alertOperations.alert({
        style: { backgroundStyle: styles.noVeil, animationType: 'none' },
        modal: (
          <Animated.View style={[styles.copy, { transform: place.getTranslateTransform() }]}>
            <Thumbnail imgSource={held?.imgSource ?? ''} />
          </Animated.View>
        ),
      });
    },
    onPanResponderMove: (_, gesture) => follow(gesture),
    onPanResponderRelease(_, { moveY }) {
      const dropped = held;
      // First, or the question that the drop brings would close with the copy.
      end();
      void dropTop.then((top) => moveY + RADIUS > top && dropped?.dropEvent());
    },
    onPanResponderTerminate: end,
  });

  return {
    panHandlers,
    /** Takes the row onto which designs are dropped. */
    setTarget: (row: View | null) => void (target = row),
    hold: (design: Held) => void (held ??= design),
  };
}

const styles = StyleSheet.create({
  noVeil: { backgroundColor: 'transparent' },
  // A browser then moves it without painting the page again.
  copy: { position: 'absolute', top: 0, left: 0, willChange: 'transform' } as object,
});

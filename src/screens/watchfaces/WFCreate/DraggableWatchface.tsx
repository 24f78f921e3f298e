import { useEffect, useState, type RefObject } from 'react';
import {
  Animated,
  PanResponder,
  StyleSheet,
  View,
  type PanResponderGestureState,
} from 'react-native';
import { getGSXY } from '@/app/utils/drawing/getGSXY';
import { alertOperations } from '@/ui/alerts/alertState';
import { measureComponent } from '@/ui/measureComponent';
import { ITEM_DIAMETER, Thumbnail, WatchfaceItem, type WatchfaceItemProps } from './WatchfaceItem';

const DRAG_AFTER = 5;
const RADIUS = ITEM_DIAMETER / 2;

interface DraggableWatchfaceProps extends WatchfaceItemProps {
  dropRef: RefObject<View | null>;
  dropEvent: () => void;
}

/** Follows a finger with a copy of the picture, which floats in the alert's layer: the row would clip it. */
function followDrag(setIsDragged: (isDragged: boolean) => void) {
  const place = new Animated.ValueXY();
  let props: DraggableWatchfaceProps | undefined;
  let dropTop = Promise.resolve(Infinity);

  function follow(gesture: PanResponderGestureState) {
    const [x, y] = getGSXY(gesture);
    place.setValue({ x: x - RADIUS, y: y - RADIUS });
  }
  function end() {
    alertOperations.closeAlert();
    setIsDragged(false);
  }

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { dy }) => Math.abs(dy) > DRAG_AFTER,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant(_, gesture) {
      if (!props) return;
      const target = props.dropRef.current;
      if (target) dropTop = measureComponent(target).then((layout) => layout[5]);
      follow(gesture);
      setIsDragged(true);
      alertOperations.alert({
        style: { backgroundStyle: styles.noVeil, animationType: 'none' },
        modal: (
          <Animated.View style={[styles.copy, { transform: place.getTranslateTransform() }]}>
            <Thumbnail imgSource={props.imgSource} />
          </Animated.View>
        ),
      });
    },
    onPanResponderMove: (_, gesture) => follow(gesture),
    onPanResponderRelease(_, { moveY }) {
      // First, or the question that the drop brings would close with the copy.
      end();
      void dropTop.then((top) => moveY + RADIUS > top && props?.dropEvent());
    },
    onPanResponderTerminate: end,
  });
  return { panHandlers, update: (latest: DraggableWatchfaceProps) => void (props = latest) };
}

/** A saved design that can be dragged down onto the watch's row. */
export function DraggableWatchface(props: DraggableWatchfaceProps) {
  const { label, imgSource, toggle, onPress, onLongPress } = props;
  const [isDragged, setIsDragged] = useState(false);
  const [drag] = useState(() => followDrag(setIsDragged));
  useEffect(() => drag.update(props));
  return (
    <View {...drag.panHandlers} style={isDragged && styles.hidden}>
      <WatchfaceItem {...{ label, imgSource, toggle, onPress, onLongPress }} />
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  noVeil: { backgroundColor: 'transparent' },
  copy: { position: 'absolute', top: 0, left: 0 },
});

import type { GestureResponderEvent } from 'react-native';
import type { Glide } from './Glide';

/** A finger or mouse that has moved this far means to scroll. */
const SLOP = 4;

/** Lets a finger or a mouse hold, drag and throw a list; what it does meanwhile is no press on a row. */
export function followFinger(glide: Glide, horizontal: boolean) {
  let from = { x: 0, y: 0 };
  let dragging = false;
  let caught = false;

  const distance = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    horizontal
      ? { along: pageX - from.x, across: pageY - from.y }
      : { along: pageY - from.y, across: pageX - from.x };
  const letGo = () => glide.release(performance.now());

  const responder = {
    onStartShouldSetResponderCapture: () => true,
    onResponderGrant: ({ nativeEvent }: GestureResponderEvent) => {
      from = { x: nativeEvent.pageX, y: nativeEvent.pageY };
      dragging = false;
      caught = glide.moving;
      glide.hold(performance.now());
    },
    onResponderMove: (event: GestureResponderEvent) => {
      const { along, across } = distance(event);
      if (!dragging && Math.abs(along) > Math.max(SLOP, Math.abs(across))) {
        dragging = true;
        // The list follows from where the finger began to scroll, so that it doesn't leap.
        const slop = Math.sign(along) * SLOP;
        from = { x: from.x + (horizontal ? slop : 0), y: from.y + (horizontal ? 0 : slop) };
      }
      if (dragging) glide.drag(-distance(event).along, performance.now());
    },
    // Until it scrolls, whoever is around the list may take the finger.
    onResponderTerminationRequest: () => !dragging,
    onResponderRelease: letGo,
    onResponderTerminate: letGo,
  };

  /** The browser reports a click after a drag, too, when it began and ended on the same row. */
  const click = (event: MouseEvent) => {
    if (dragging || caught) event.stopPropagation();
    dragging = false;
    caught = false;
  };
  return { responder, click };
}

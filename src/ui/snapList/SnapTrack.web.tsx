/*
 * Moves the list itself instead of letting the browser scroll it. One Glide holds the place for
 * the component's whole life; each move it reports shifts the content by a CSS transform and is
 * passed on through `position`. Drags, small wheel steps and the parent's handle drive the Glide
 * directly, while wheel notches and keys only ask the parent for a step through `onStep`.
 */
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { followFinger } from './followFinger';
import { Glide } from './Glide';
import type { SnapTrackProps } from './SnapTrackProps';

export const spareRows = 1;

/** A mouse's wheel turns in notches at least this large, a touchpad in smaller steps. */
const NOTCH = 50;
const WHEEL_PAUSE = 120;

/**
 * Rows to step by. End and Home pass an infinite step on to `onStep`; nothing here limits it to
 * the rows there are.
 */
const keys: Record<string, number> = {
  ArrowDown: 1,
  ArrowRight: 1,
  ArrowUp: -1,
  ArrowLeft: -1,
  PageDown: 5,
  PageUp: -5,
  End: Infinity,
  Home: -Infinity,
};

const element = (view: View | null) => view as unknown as HTMLElement | null;

/** Browsers neither snap a scrolled list at intervals nor let a mouse drag it, so this list moves by itself. */
export function SnapTrack(props: SnapTrackProps) {
  const { ref, horizontal, length, itemSize, count, position, label, valueText } = props;
  const root = useRef<View>(null);
  const content = useRef<View>(null);
  const [glide] = useState(() => new Glide({ itemSize, count }, props.firstRow));

  // Runs after every render, so the listener has the current axis and `onAim`, and it is in place
  // before the resize below.
  useLayoutEffect(() =>
    glide.listen((moved) => {
      const node = element(content.current);
      const axis = horizontal ? 'X' : 'Y';
      // Written straight to the node, so a move needs no render: at 80 the content stands at
      // -80px.
      if (node) node.style.transform = `translate${axis}(${-moved}px)`;
      position.setValue(moved);
    }, props.onAim),
  );
  useLayoutEffect(() => glide.resize({ itemSize, count }), [glide, itemSize, count]);

  // Made once, because it remembers between renders where the drag began.
  const [finger] = useState(() => followFinger(glide, horizontal));

  useImperativeHandle(
    ref,
    () => ({ glideTo: (row) => glide.glideTo(row), jumpTo: (row) => glide.jumpTo(row) }),
    [glide],
  );

  const step = useEffectEvent((rows: number) => props.onStep(rows));
  const activate = useEffectEvent(() => props.onActivate());
  useEffect(() => {
    const node = element(root.current);
    if (!node) return;
    const stopListening = new AbortController();
    const { signal } = stopListening;
    let pause: ReturnType<typeof setTimeout> | undefined;

    const turn = (event: WheelEvent) => {
      event.preventDefault();
      const distance =
        Math.abs(event.deltaX) > Math.abs(event.deltaY) ? event.deltaX : event.deltaY;
      // A mode other than 0 counts lines or pages, not pixels. So 100 pixels or 3 lines step one
      // row, while 12 pixels push the list by 12.
      if (event.deltaMode !== 0 || Math.abs(distance) >= NOTCH) {
        step(Math.sign(distance));
        return;
      }
      glide.push(distance);
      clearTimeout(pause);
      // Each small step starts the wait anew, so the list settles only after the last one.
      pause = setTimeout(() => glide.settle(), WHEEL_PAUSE);
    };
    const press = (event: KeyboardEvent) => {
      const rows = keys[event.key];
      if (rows !== undefined) step(rows);
      else if (event.key === 'Enter' || event.key === ' ') activate();
      else return;
      // Other keys have returned by now and keep their effect, such as Tab.
      event.preventDefault();
    };
    // Not passive, or `preventDefault` couldn't keep the page from scrolling.
    node.addEventListener('wheel', turn, { passive: false, signal });
    node.addEventListener('keydown', press, { signal });
    // Capturing, so that the click ending a drag is stopped before a row gets it.
    node.addEventListener('click', finger.click, { capture: true, signal });
    return () => {
      stopListening.abort();
      clearTimeout(pause);
      glide.stop();
    };
  }, [glide, finger]);

  return (
    <View
      ref={root}
      role="slider"
      tabIndex={0}
      aria-label={label}
      aria-valuetext={valueText}
      style={[styles.root, horizontal ? styles.across : styles.down, props.style]}
      {...finger.responder}
    >
      <View
        ref={content}
        style={[
          styles.content,
          horizontal ? { left: (length - itemSize) / 2 } : { top: (length - itemSize) / 2 },
        ]}
      >
        {props.children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { overflow: 'hidden', userSelect: 'none', cursor: 'grab' } as object,
  across: { touchAction: 'pan-y' } as object,
  down: { touchAction: 'pan-x' } as object,
  content: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    willChange: 'transform',
  } as object,
});

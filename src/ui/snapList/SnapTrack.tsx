import {
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type AccessibilityActionEvent,
  type ScrollView,
} from 'react-native';
import type { SnapTrackProps } from './SnapTrackProps';

/** The phone scrolls ahead of the rows that are drawn, so there are more of them. */
export const spareRows = 8;

/** Without movement for this long, the list rests. */
const REST = 100;

const actions = [{ name: 'increment' }, { name: 'decrement' }, { name: 'activate' }];

/** The phone's own scrolling, snapping at every row. */
export function SnapTrack(props: SnapTrackProps) {
  const { ref, horizontal, length, itemSize, position, label, valueText } = props;
  const scroll = useRef<ScrollView>(null);
  const motion = useRef({ held: false, at: props.firstRow * itemSize });
  /** Where the list was put, until its rows have their new size. */
  const put = useRef<number>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A wheel beside it may have come to rest meanwhile, and its new value must not be lost.
  const rest = useRef(props.onRest);
  useLayoutEffect(() => {
    rest.current = props.onRest;
  });

  const wait = () => {
    clearTimeout(timer.current);
    if (motion.current.held) return;
    timer.current = setTimeout(() => {
      if (put.current === undefined) rest.current(Math.round(motion.current.at / itemSize));
    }, REST);
  };
  const moved = useEffectEvent((to: number) => {
    motion.current.at = to;
    wait();
  });
  useEffect(() => {
    const id = position.addListener(({ value }) => moved(value));
    return () => {
      position.removeListener(id);
      clearTimeout(timer.current);
    };
  }, [position]);
  // A list let go exactly on a row moves no further and still has to rest.
  const hold = (held: boolean) => {
    motion.current.held = held;
    put.current = undefined;
    wait();
  };

  const follow = useMemo(
    () =>
      Animated.event(
        [{ nativeEvent: { contentOffset: horizontal ? { x: position } : { y: position } } }],
        { useNativeDriver: true },
      ),
    [horizontal, position],
  );

  const scrollTo = useCallback(
    (to: number, animated: boolean) =>
      scroll.current?.scrollTo({ x: horizontal ? to : 0, y: horizontal ? 0 : to, animated }),
    [horizontal],
  );
  useImperativeHandle(
    ref,
    () => ({
      glideTo(row) {
        put.current = undefined;
        scrollTo(row * itemSize, true);
      },
      jumpTo(row) {
        put.current = row * itemSize;
        scrollTo(put.current, false);
      },
    }),
    [scrollTo, itemSize],
  );
  // Android scrolls before it lays out what was drawn with the call, and then no further than the old rows went.
  const putAgain = () => {
    if (put.current === undefined) return;
    motion.current.at = put.current;
    scrollTo(put.current, false);
    put.current = undefined;
  };

  const act = ({ nativeEvent }: AccessibilityActionEvent) => {
    if (nativeEvent.actionName === 'activate') props.onActivate();
    else props.onStep(nativeEvent.actionName === 'increment' ? 1 : -1);
  };

  // Android rounds an interval down to whole pixels, and would rest ever further beside the later rows.
  const rests = useMemo(
    () => Array.from({ length: props.count }, (_, row) => row * itemSize),
    [props.count, itemSize],
  );
  const [start] = useState(props.firstRow * itemSize);
  const whole = (props.count - 1) * itemSize + length;
  const inset = (length - itemSize) / 2;
  return (
    <View
      accessible
      role="slider"
      aria-label={label}
      aria-valuetext={valueText}
      accessibilityActions={actions}
      onAccessibilityAction={act}
      style={[styles.root, props.style]}
    >
      <Animated.ScrollView
        ref={scroll}
        horizontal={horizontal}
        nestedScrollEnabled
        snapToOffsets={rests}
        contentOffset={horizontal ? { x: start, y: 0 } : { x: 0, y: start }}
        contentContainerStyle={horizontal ? { width: whole } : { height: whole }}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        scrollsToTop={false}
        onScroll={follow}
        onContentSizeChange={putAgain}
        onScrollBeginDrag={() => hold(true)}
        onScrollEndDrag={() => hold(false)}
      >
        <View style={[styles.content, horizontal ? { left: inset } : { top: inset }]}>
          {props.children}
        </View>
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
});

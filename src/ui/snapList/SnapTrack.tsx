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
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';
import type { SnapTrackProps } from './SnapTrackProps';

/** The phone scrolls ahead of the rows that are drawn, so there are more of them. */
export const spareRows = 8;

/** Android doesn't tell where a throw will end. A row that stands in the middle for this long, in ms, stays there. */
const STANDS = 150;

const actions = [{ name: 'increment' }, { name: 'decrement' }, { name: 'activate' }];

/** The phone's own scrolling, snapping at every row. */
export function SnapTrack(props: SnapTrackProps) {
  const { ref, horizontal, length, itemSize, position, label, valueText } = props;
  const scroll = useRef<ScrollView>(null);
  const motion = useRef({ held: false, at: props.firstRow * itemSize });
  /** The row that the list is known to be going to: until it is there, no other one counts. */
  const goal = useRef<number>(undefined);
  /** Where the list was put, until its rows have their new size. */
  const put = useRef<number>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A wheel beside it may have been turned meanwhile, and its new value must not be lost.
  const aim = useRef(props.onAim);
  useLayoutEffect(() => {
    aim.current = props.onAim;
  });
  const rowAt = (to: number) => Math.min(Math.max(Math.round(to / itemSize), 0), props.count - 1);

  const wait = () => {
    clearTimeout(timer.current);
    if (motion.current.held) return;
    timer.current = setTimeout(() => {
      if (goal.current === undefined) aim.current(rowAt(motion.current.at));
    }, STANDS);
  };
  const moved = useEffectEvent((to: number) => {
    const row = rowAt(to);
    const isOther = row !== rowAt(motion.current.at);
    motion.current.at = to;
    if (row === goal.current) goal.current = undefined;
    if (isOther) wait();
  });
  useEffect(() => {
    const id = position.addListener(({ value }) => moved(value));
    return () => {
      position.removeListener(id);
      clearTimeout(timer.current);
    };
  }, [position]);
  const hold = (held: boolean) => {
    motion.current.held = held;
    goal.current = undefined;
    put.current = undefined;
    if (held) aim.current(undefined);
    wait();
  };
  const letGo = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    hold(false);
    const target = nativeEvent.targetContentOffset;
    if (!target) return;
    const row = rowAt(horizontal ? target.x : target.y);
    if (row !== rowAt(motion.current.at)) goal.current = row;
    aim.current(row);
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
        goal.current = row;
        put.current = undefined;
        scrollTo(row * itemSize, true);
      },
      jumpTo(row) {
        goal.current = row;
        put.current = row * itemSize;
        scrollTo(put.current, false);
      },
    }),
    [scrollTo, itemSize],
  );
  // Android scrolls before it lays out what was drawn with the call, and then no further than the old rows went.
  const putAgain = () => {
    if (put.current === undefined) return;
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
        onScrollEndDrag={letGo}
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

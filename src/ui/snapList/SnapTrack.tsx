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
import { throwReach } from './throwReach';

/** The phone scrolls ahead of the rows that are drawn, so there are more of them. */
export const spareRows = 8;

/** A list that hasn't moved for this long, in ms, stands. */
const STANDS = 150;

const actions = [{ name: 'increment' }, { name: 'decrement' }, { name: 'activate' }];

/** The phone's own scrolling, snapping at every row. */
export function SnapTrack(props: SnapTrackProps) {
  const { ref, horizontal, length, itemSize, position, label, valueText } = props;
  const scroll = useRef<ScrollView>(null);
  const motion = useRef({ held: false, at: props.firstRow * itemSize });
  /** The row that counts while the list is going to it: no other one does until it stands there. */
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

  const scrollTo = useCallback(
    (to: number, animated: boolean) =>
      scroll.current?.scrollTo({ x: horizontal ? to : 0, y: horizontal ? 0 : to, animated }),
    [horizontal],
  );

  const wait = () => {
    clearTimeout(timer.current);
    if (motion.current.held) return;
    timer.current = setTimeout(() => {
      const row = rowAt(motion.current.at);
      const counts = goal.current ?? row;
      if (row !== counts) return scrollTo(counts * itemSize, true);
      goal.current = undefined;
      aim.current(row);
    }, STANDS);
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
  const hold = (held: boolean) => {
    motion.current.held = held;
    goal.current = undefined;
    put.current = undefined;
    if (held) aim.current(undefined);
    wait();
  };
  const rowAhead = ({ targetContentOffset, contentOffset, velocity }: NativeScrollEvent) => {
    const axis = horizontal ? 'x' : 'y';
    if (targetContentOffset) return rowAt(targetContentOffset[axis]);
    // Android tells only the finger's speed, against which the list goes, and rests a throw on the next row on its way.
    const reach = throwReach(-(velocity?.[axis] ?? 0));
    return rowAt(contentOffset[axis] + reach + (Math.sign(reach) * itemSize) / 2);
  };
  const letGo = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    hold(false);
    goal.current = rowAhead(nativeEvent);
    aim.current(goal.current);
  };

  const follow = useMemo(
    () =>
      Animated.event(
        [{ nativeEvent: { contentOffset: horizontal ? { x: position } : { y: position } } }],
        { useNativeDriver: true },
      ),
    [horizontal, position],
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

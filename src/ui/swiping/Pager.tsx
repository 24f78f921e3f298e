import {
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { Touchable } from '../basics/Touchable';
import { Icon } from '../icons/Icon';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { followSwipe } from './followSwipe';

const TURN_MS = 220;

interface PagerProps {
  count: number;
  /** The page shown. The pager follows a change of it without a report. */
  index: number;
  /** A swipe or an arrow asks for the page beside. */
  onChange: (index: number) => void;
  /** Only the page shown and its two neighbours are drawn. */
  renderPage: (index: number) => ReactNode;
  dots?: boolean;
  /** Chevrons, or what to draw in their place. */
  arrows?: boolean | { previous: ReactNode; next: ReactNode };
  /** Of the arrows and the shown page's dot. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side that fill their parent, turned by a finger, a mouse or the arrows. They don't go round. */
export function Pager(props: PagerProps) {
  const { count, index, onChange, renderPage, dots = true, arrows = true, style } = props;
  const { color = themes.color.normalTextColor } = props;
  const [width, setWidth] = useState(0);
  const [isDragged, setIsDragged] = useState(false);
  /** How far the pages stand from where they rest. */
  const [shift] = useState(() => new Animated.Value(0));
  const shiftNow = useRef(0);
  const settle = () =>
    Animated.timing(shift, { toValue: 0, duration: TURN_MS, useNativeDriver: false }).start();

  useEffect(() => {
    const id = shift.addListener(({ value }) => (shiftNow.current = value));
    return () => shift.removeListener(id);
  }, [shift]);

  const before = useRef(index);
  const turned = useEffectEvent(() => {
    const by = index - before.current;
    before.current = index;
    shift.setValue(Math.abs(by) === 1 ? shiftNow.current + by * width : 0);
    if (Math.abs(by) === 1) settle();
  });
  useLayoutEffect(() => turned(), [index]);

  const has = (page: number) => page >= 0 && page < count;
  const [swipe] = useState(followSwipe);
  useLayoutEffect(() =>
    swipe.listen({
      onMove(distance) {
        setIsDragged(true);
        shift.setValue(has(index - Math.sign(distance)) ? distance : distance / 4);
      },
      onEnd(direction) {
        setIsDragged(false);
        settle();
        if (direction !== 0 && has(index - direction)) onChange(index - direction);
      },
    }),
  );

  const arrow = (side: 'previous' | 'next', page: number) =>
    arrows &&
    has(page) && (
      <Touchable
        accessibilityLabel={i18n.t(`${side}Page`)}
        hitSlop={8}
        style={[styles.arrow, styles[side]]}
        onPress={() => onChange(page)}
      >
        {arrows === true ? (
          <Icon name={chevrons[side]} size={mixin.zoom(32)} color={color} />
        ) : (
          arrows[side]
        )}
      </Touchable>
    );

  return (
    <View style={[styles.pager, style]}>
      <View
        style={styles.window}
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
        {...swipe.handlers}
      >
        {/* A browser takes the end of a drag for a press on what lies under it. */}
        <Animated.View
          pointerEvents={isDragged ? 'none' : 'auto'}
          style={[StyleSheet.absoluteFill, { transform: [{ translateX: shift }] }]}
        >
          {[index - 1, index, index + 1].filter(has).map((page) => (
            <View
              key={page}
              aria-hidden={page !== index}
              style={[styles.page, { left: `${100 * (page - index)}%` }]}
            >
              {renderPage(page)}
            </View>
          ))}
        </Animated.View>
        {arrow('previous', index - 1)}
        {arrow('next', index + 1)}
      </View>
      {dots && count > 1 && (
        <View aria-hidden style={styles.dots}>
          {Array.from({ length: count }, (_, page) => (
            <View key={page} style={[styles.dot, page === index && { backgroundColor: color }]} />
          ))}
        </View>
      )}
    </View>
  );
}

const chevrons = { previous: 'chevronSmallLeft', next: 'chevronSmallRight' } as const;

const styles = StyleSheet.create({
  pager: { flex: 1, alignSelf: 'stretch' },
  window: { flex: 1, justifyContent: 'center', overflow: 'hidden', userSelect: 'none' } as object,
  page: { position: 'absolute', top: 0, bottom: 0, width: '100%' },
  arrow: { position: 'absolute', minWidth: 28, alignItems: 'center' },
  previous: { left: 0 },
  next: { right: 0 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, paddingVertical: 12 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});

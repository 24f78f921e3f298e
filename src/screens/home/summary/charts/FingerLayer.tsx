import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native';
import { bound } from '@/app/utils/numbers/limits';
import type { ChartPoint } from '@/ui/charts/readOut';
import { useSize } from '../useSize';
import type { Range } from './axes';
import { across, inset } from './ChartBase';
import { ChartPointMarker } from './ChartPointMarker';
import { Fingers, valueAt, type Sight } from './Fingers';
import { marked, nearest } from './points';

interface FingerLayerProps extends Omit<Sight, 'width'> {
  /** What a finger can choose, and which of them can be marked. */
  points: readonly ChartPoint[];
  shown: readonly ChartPoint[];
  /** The value under the finger is rounded down to a multiple of it. */
  minSpace?: number;
  xFormatLabel: (x: number) => string;
  yFormatLabel?: (y: number) => string;
  yFontSize?: number;
  onRange: (range: Range) => void;
}

/** A browser leaves all touches to the chart. */
const untouched = { touchAction: 'none' } as ViewStyle;

/** Lies over a plot: it marks the point under a finger, and lets the fingers pan and zoom. */
export function FingerLayer(props: FingerLayerProps) {
  const { points, shown, range, whole, closest, minSpace, onRange } = props;
  const [{ width, height }, onLayout] = useSize();
  const [fingers] = useState(() => new Fingers());
  const [held, setHeld] = useState(0);
  const point = marked(shown, held, range);
  if (point && point.x !== held) setHeld(point.x);

  const left = useRef(0);
  // Several moves may come before the next drawing.
  const latest = useRef(range);
  useLayoutEffect(() => {
    latest.current = range;
  });
  const sight = () => ({
    range: latest.current,
    whole,
    closest,
    width: Math.max(width - 2 * inset.side, 1),
  });

  function mark(value: number) {
    const chosen = nearest(points, minSpace ? Math.floor(value / minSpace) * minSpace : value);
    if (chosen) setHeld(chosen.x);
  }
  function touch({ nativeEvent: { pageX, locationX } }: GestureResponderEvent) {
    left.current = pageX - locationX + inset.side;
    mark(valueAt(pageX - left.current, sight()));
    // Keeps Android's scroll view from taking the fingers.
    return true;
  }
  function move({ nativeEvent: { touches } }: GestureResponderEvent) {
    const places = touches.map(({ pageX, pageY }) => ({ x: pageX - left.current, y: pageY }));
    const gesture = fingers.move(places, sight());
    if (gesture.mark !== undefined) mark(gesture.mark);
    if (!gesture.range) return;
    latest.current = gesture.range;
    onRange(gesture.range);
  }

  return (
    <View
      style={[StyleSheet.absoluteFill, untouched]}
      onLayout={onLayout}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={touch}
      onResponderMove={move}
      onResponderRelease={() => fingers.release()}
      onResponderTerminate={() => fingers.release()}
    >
      {point && point.y !== 0 && width > 0 && (
        <ChartPointMarker
          at={bound(inset.side, across(range, width)(point.x), width - inset.side)}
          height={height}
          xLabel={props.xFormatLabel(point.x)}
          yLabel={(props.yFormatLabel ?? String)(point.y)}
          yFontSize={props.yFontSize}
        />
      )}
    </View>
  );
}

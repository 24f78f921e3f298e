import { useRef, useState, type ComponentType } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native';
import { nothingRead, readAt, readOutScale, type ChartPoint, type ReadOutLabels } from './readOut';
import { ValueBubble, type ValueBubbleProps } from './ValueBubble';

interface ChartValueTooltipProps extends ReadOutLabels {
  /** The plotted points in order. */
  data?: readonly ChartPoint[];
  /** Places of the first and the last point. */
  domain: readonly [number, number];
  /** What shows the picked point. */
  component?: ComponentType<ValueBubbleProps>;
}

/** In a browser: a mouse that drags over the chart selects no text, and the chart isn't drawn again under the bubble. */
const apart = { userSelect: 'none', touchAction: 'pan-y', willChange: 'transform' } as ViewStyle;
const noPoints: readonly ChartPoint[] = [];

/** Lies over a plot and shows the value under the finger; it stays when the finger lifts. */
export function ChartValueTooltip({
  data = noPoints,
  domain,
  component: Bubble = ValueBubble,
  ...labels
}: ChartValueTooltipProps) {
  const [width, setWidth] = useState(0);
  const [read, setRead] = useState(nothingRead);
  const [shown, setShown] = useState(data);
  if (shown !== data) {
    setShown(data);
    setRead({ ...read, bubble: null });
  }

  const left = useRef(0);
  const follow = ({ nativeEvent: { touches, pageX } }: GestureResponderEvent) => {
    if (touches.length !== 1 || width === 0) return;
    const scale = readOutScale(domain, width);
    setRead((before) => readAt(before, pageX - left.current, scale, data, labels));
  };

  return (
    <View
      style={[StyleSheet.absoluteFill, apart]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        left.current = event.nativeEvent.pageX - event.nativeEvent.locationX;
        follow(event);
      }}
      onResponderMove={follow}
    >
      {read.bubble && <Bubble {...read.bubble} />}
    </View>
  );
}

import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { mixin } from '../theme/mixin';
import { chartStyles } from './chartStyles';
import { Measured, type Size } from './Measured';
import { XAxis } from './XAxis';
import { YAxis } from './YAxis';
import type { ValueRange } from './valueScale';

export interface ChartProps {
  color?: string;
  /** The label of a value by its place. */
  xAxisformat?: (index: number) => string | number | undefined;
  yAxisformat?: (value: number) => string | number;
  numberOfTicks?: number;
  /** The value axis reaches at least from here to there. */
  min?: number;
  max?: number;
  /** Size of the axis labels. */
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

interface ChartFrameProps extends ChartProps {
  range: ValueRange;
  count: number;
  /** The places at the left and the right end of the plot, and the room beside them. */
  domain: readonly [number, number];
  left?: number;
  right?: number;
  children: (size: Size) => ReactNode;
}

/** A plot between its value axes, over its labels. */
export function ChartFrame(props: ChartFrameProps) {
  const { range, count, yAxisformat, xAxisformat, fontSize = 5 } = props;
  // The row of labels grows with them, and the value axes keep to the height of the plot.
  const row = Math.max(mixin.zoom(10), fontSize * 1.2);
  const values = yAxisformat && (
    <YAxis
      {...range}
      ticks={props.numberOfTicks}
      format={yAxisformat}
      fontSize={fontSize}
      style={[chartStyles.yAxis, { marginBottom: row + 5 }]}
    />
  );
  return (
    <View style={[chartStyles.charContainer, props.style]}>
      {values}
      <View style={chartStyles.charContentContainer}>
        <Measured style={chartStyles.chart}>{props.children}</Measured>
        <XAxis
          domain={props.domain}
          ticks={Array.from({ length: count }, (_, i) => i)}
          format={(index) => xAxisformat?.(index)}
          left={props.left}
          right={props.right}
          fontSize={fontSize}
          style={[chartStyles.xAxis, { height: row }]}
        />
      </View>
      {values}
    </View>
  );
}

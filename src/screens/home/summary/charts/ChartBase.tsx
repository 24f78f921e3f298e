import { scaleLinear } from 'd3-scale';
import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';
import type { SummaryPoint } from '@/app/store/types/activity';
import type { Span } from '@/sync/periods/spanOf';
import { mixin, themes } from '@/ui';
import { Measured } from '@/ui/charts/Measured';
import type { ChartPoint } from '@/ui/charts/readOut';
import { valueScale } from '@/ui/charts/valueScale';
import { XAxis } from '@/ui/charts/XAxis';
import { YAxis } from '@/ui/charts/YAxis';
import type { Axis, Range } from './axes';

/** The room around what a plot draws. */
export const inset = { side: 20, ends: 10 };

const X_AXIS = { height: 20, margin: 4 };

/** What the page gives each of its charts. */
export interface PeriodChartProps {
  data: readonly SummaryPoint[];
  span: Span;
  is12hours: boolean;
}

/** Places in a plot. Whatever is drawn in it and both axes use the same. */
export interface Plot {
  x: (value: number) => number;
  y: (value: number) => number;
  width: number;
}

export const across = (range: Range, width: number) =>
  scaleLinear([...range], [inset.side, width - inset.side]);

interface ChartBaseProps {
  axis: Axis;
  /** The lowest and the highest value. */
  values: Range;
  valueTicks?: readonly number[];
  valueLabel?: (value: number) => string;
  /** Lies over the plot, and takes the fingers. */
  over: ReactNode;
  children: (plot: Plot) => ReactNode;
}

/** The value axis, and beside it a plot over its labels. */
export function ChartBase(props: ChartBaseProps) {
  const { axis, values, valueTicks, valueLabel = String, over, children } = props;
  const [min, max] = values;
  const valueAxis = useMemo(
    () => (
      <YAxis
        values={[min, max]}
        ticks={valueTicks}
        format={valueLabel}
        inset={inset.ends}
        style={styles.yAxis}
      />
    ),
    [min, max, valueTicks, valueLabel],
  );
  return (
    <View style={[styles.chart, apart]}>
      {valueAxis}
      <View style={styles.fill}>
        <View testID="plot" style={styles.fill}>
          <Measured style={styles.fill}>
            {({ width, height }) =>
              children({
                x: across(axis.range, width),
                y: valueScale({ values }, height, inset.ends),
                width,
              })
            }
          </Measured>
          {over}
        </View>
        <XAxis
          domain={axis.range}
          ticks={axis.ticks}
          format={axis.label}
          left={inset.side}
          right={inset.side}
          style={styles.xAxis}
        />
      </View>
    </View>
  );
}

const DOT = 'm-3 0a3 3 0 1 0 6 0a3 3 0 1 0 -6 0';

/** One path for all: a pan moves some forty of them in every frame. */
export const Dots = ({
  points,
  plot,
  color,
}: {
  points: readonly ChartPoint[];
  plot: Plot;
  color: string;
}) => (
  <Path
    d={points.map(({ x, y }) => `M${plot.x(x).toFixed(1)} ${plot.y(y).toFixed(1)}${DOT}`).join('')}
    fill={color}
    stroke={themes.color.white}
    strokeWidth={2}
  />
);

/** A browser paints the chart by itself, and not the page with it. */
const apart = { willChange: 'transform' } as ViewStyle;

const styles = StyleSheet.create({
  chart: { flexDirection: 'row', height: mixin.zoom(150) },
  fill: { flex: 1 },
  yAxis: {
    minWidth: 30,
    marginLeft: 6,
    marginRight: 4,
    marginBottom: X_AXIS.height + X_AXIS.margin,
  },
  xAxis: { height: X_AXIS.height, marginTop: X_AXIS.margin },
});

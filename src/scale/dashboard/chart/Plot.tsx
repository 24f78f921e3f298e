import { curveMonotoneX, line } from 'd3-shape';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Line, Path } from 'react-native-svg';
import type { ScaleMetric } from '@/app/store/types/tarvel';
import { Grid } from '@/ui/charts/Grid';
import { valueScale, valueTicks, type ValueRange } from '@/ui/charts/valueScale';
import { fittingSize, textWidth } from '@/ui/theme/fittingSize';
import { themes } from '@/ui/theme/themes';
import { cut, monthName, NONE } from '../figures';
import { isPresent, xOf, type Point } from './series';

const INSET = 10;
const DISC = 50;

interface PlotProps {
  series: readonly Point[];
  axis: ValueRange;
  color: string;
  width: number;
  height: number;
  /** Where the middle one of three months begins and ends. So many days get no dots. */
  dividers?: readonly number[];
}

/** The line through the values that there are. */
export const Plot = memo(function Plot({
  series,
  axis,
  color,
  width,
  height,
  dividers,
}: PlotProps) {
  const x = (index: number) => xOf(index, series.length, width);
  const y = valueScale(axis, height, INSET);
  const places = series.flatMap((point, at): [number, number][] =>
    isPresent(point) ? [[x(at), y(point.value)]] : [],
  );
  const curve = line().curve(curveMonotoneX)(places);
  return (
    <View style={StyleSheet.absoluteFill}>
      <Svg width={width} height={height}>
        <Grid at={valueTicks(axis).map(y)} width={width} />
        {dividers?.map((at) => (
          <Line
            key={at}
            x1={x(at)}
            x2={x(at)}
            y1={0}
            y2={height}
            stroke={themes.color.gray}
            strokeDasharray="3"
          />
        ))}
        {!!curve && <Path d={curve} stroke={color} strokeWidth={2} fill="none" />}
        {!dividers &&
          places.map(([cx, cy], at) => (
            <Circle
              key={at}
              {...{ cx, cy }}
              r={3}
              stroke={color}
              fill={at === 0 || at === places.length - 1 ? color : themes.color.white}
            />
          ))}
      </Svg>
    </View>
  );
});

interface BubbleProps {
  point: Point & { value: number };
  metric: ScaleMetric;
  unit: string;
  hasDay: boolean;
  color: string;
  x: number;
}

/** The selected point's value and date, on a line down through the plot. */
export function Bubble({
  point: { value, datetime = '' },
  metric,
  unit,
  hasDay,
  color,
  x,
}: BubbleProps) {
  const tenths = cut(value);
  const figure = metric === 'hr' ? Math.floor(value) : tenths === NONE ? NONE : tenths.toFixed(1);
  // Some languages spell out the unit of the pulse.
  const unitSize =
    metric === 'hr' ? fittingSize(unit, 7, 0.8 * DISC - textWidth(String(figure)) * 14) : 7;
  const [month = 0, day] = datetime.slice(5, 10).split('-').map(Number);
  return (
    <View
      testID={`${metric} bubble`}
      style={[styles.marker, { transform: [{ translateX: x - DISC / 2 }] }]}
    >
      <View style={[styles.disc, { backgroundColor: color }]}>
        <View style={styles.row}>
          <Text style={styles.value}>{figure}</Text>
          <Text style={[styles.unit, { fontSize: unitSize }]}>{unit}</Text>
        </View>
        <Text numberOfLines={1} style={styles.month}>
          {monthName(month - 1)}
          {hasDay && <Text style={styles.day}> {day}</Text>}
        </Text>
      </View>
      <View style={[styles.line, { backgroundColor: color }]} />
    </View>
  );
}

const white = { ...themes.face.Medium, color: themes.color.white };

const styles = StyleSheet.create({
  marker: { position: 'absolute', top: 0, bottom: 0, left: 0, width: DISC, alignItems: 'center' },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { flex: 1, width: 1 },
  row: { flexDirection: 'row' },
  value: { ...white, ...themes.face.Bold, fontSize: 14, lineHeight: 16 },
  unit: { ...white, fontSize: 7, lineHeight: 10 },
  month: { ...white, fontSize: 10, lineHeight: 12 },
  day: { fontSize: 9 },
});

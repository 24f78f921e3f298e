/*
 * Draws one metric as a line, an area or bars, over a time axis and between two value axes. The
 * axes and the plot are reckoned apart and still have to agree, so they share the values, the
 * minimum, the ticks and the inset for the height, and one domain for the width. Measured hands
 * over the size of the plot, from which the scales are made. A sample carries no time: its place
 * in the array stands for it.
 */
import { scaleLinear } from 'd3-scale';
import { area, line } from 'd3-shape';
import { StyleSheet, Text, View } from 'react-native';
import { Circle, Line, Path, Rect } from 'react-native-svg';
import type { WorkoutChart } from '@/app/store/types/activity';
import { range } from '@/app/utils/lists/ranges';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { secTransform } from '@/app/utils/text/minutes';
import { mixin, screenStyles, themes } from '@/ui';
import { Measured } from '@/ui/charts/Measured';
import { valueScale, valueTicks } from '@/ui/charts/valueScale';
import { XAxis } from '@/ui/charts/XAxis';
import { YAxis } from '@/ui/charts/YAxis';
import { INK } from './Statistics';

/**
 * Twelve samples make an hour, which is the 12 that labelledSamples divides by. The two have to
 * change together.
 */
const SAMPLE_MINUTES = 5;
const TICKS = 7;
const INSET = 10;
const X_AXIS = 14;

/** The samples whose time is written under the chart. */
export function labelledSamples(count: number): number[] {
  // Keeps the labels from crowding. Up to 11 samples each get one; 30 samples are two hours, so
  // the step is 3 and a label stands every 15 minutes; 60 samples are five hours, with a step of 5
  // and a label every 25 minutes.
  const hours = Math.floor(count / 12);
  return range(0, count, hours === 0 ? 1 : Math.max(hours, 3));
}

/** One metric over the time of a workout. */
export function SportChart({
  name,
  data,
  type,
  title,
  unit,
  color,
}: WorkoutChart & { color: string }) {
  // A pace is measured in seconds, and read in minutes.
  const values = data.map(({ value }) => (name === 'speed' ? value / 60 : value));
  // Bars and areas are drawn from y(0), so 0 is given as their minimum. A line has no such foot
  // and gives none.
  const scale = { values, min: type === 'line' ? undefined : 0 };
  // Half a sample of room at both ends, so that the first and the last bar aren't cut. Six samples
  // on a width of 300 get 50 each, and the first is centred at 25.
  const domain = [-0.5, values.length - 0.5] as const;
  // The same element is placed at the left and at the right of the plot. Its ticks and inset have
  // to be those of the grid lines, or the labels would stand beside the wrong heights.
  const valueAxis = (
    <YAxis
      {...scale}
      ticks={TICKS}
      format={(value) => `${numToFloat(value, 2)} ${unit}`}
      inset={INSET}
      fontSize={6}
      style={styles.yAxis}
    />
  );
  return (
    <View style={styles.block}>
      <Text style={styles.title}>
        {title} <Text style={styles.unit}>{unit}</Text>
      </Text>
      <View style={styles.chart}>
        {valueAxis}
        <View style={styles.fill}>
          <Measured style={styles.fill}>
            {({ width, height }) => {
              // The domain is a readonly tuple, and scaleLinear's types want an array they may
              // change, hence the copy.
              const x = scaleLinear([...domain], [0, width]);
              const y = valueScale(scale, height, INSET);
              // A bar takes 70% of its sample's share: 35 of the 50 in the example above, which
              // leaves a gap of 15.
              const bar = (0.7 * width) / values.length;
              // Later shapes cover earlier ones: the grid, then the line or the area, then the
              // points. The d3 shapes give null for no values, which becomes an empty path. A
              // rectangle can't have a negative height, so a bar for a value below 0 starts at the
              // zero line and hangs from it.
              return (
                <>
                  {valueTicks(scale, TICKS).map((tick) => (
                    <Line
                      key={tick}
                      x1={0}
                      x2={width}
                      y1={y(tick)}
                      y2={y(tick)}
                      stroke="#d9dbe0"
                      strokeDasharray="3 3"
                    />
                  ))}
                  {type === 'line' && (
                    <Path
                      d={line<number>((_, at) => x(at), y)(values) ?? ''}
                      stroke={color}
                      strokeWidth={1.5}
                      fill="none"
                    />
                  )}
                  {type === 'area' && (
                    <Path d={area<number>((_, at) => x(at), y(0), y)(values) ?? ''} fill={color} />
                  )}
                  {values.map((value, at) =>
                    type === 'bar' ? (
                      <Rect
                        key={at}
                        x={x(at) - bar / 2}
                        y={Math.min(y(value), y(0))}
                        width={bar}
                        height={Math.abs(y(0) - y(value))}
                        fill={color}
                      />
                    ) : (
                      <Circle
                        key={at}
                        cx={x(at)}
                        cy={y(value)}
                        r={2}
                        fill={color}
                        stroke={type === 'area' ? themes.color.white : undefined}
                      />
                    ),
                  )}
                </>
              );
            }}
          </Measured>
          <XAxis
            domain={domain}
            ticks={labelledSamples(values.length)}
            format={(at) => secTransform(SAMPLE_MINUTES * at)}
            fontSize={8}
            style={styles.xAxis}
          />
        </View>
        {valueAxis}
      </View>
    </View>
  );
}

/**
 * The value axes leave free at the bottom just the height of the time axis, so that they are as
 * high as the plot beside them.
 */
const styles = StyleSheet.create({
  block: { marginTop: 20, marginHorizontal: 10 },
  title: { ...mixin.mediumFont(16, INK), lineHeight: mixin.zoom(22), marginLeft: 4 },
  unit: { ...mixin.lightFont(14, INK), lineHeight: mixin.zoom(22) },
  chart: { flexDirection: 'row', height: 0.45 * screenStyles.width },
  fill: { flex: 1 },
  yAxis: { minWidth: 38, marginBottom: X_AXIS },
  xAxis: { height: X_AXIS },
});

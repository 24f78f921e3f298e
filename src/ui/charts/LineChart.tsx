/*
 * Draws values as a curve through all of them, with optional dots and grid lines. ChartFrame
 * supplies the measured size, and the same side room goes to its labels and to the horizontal
 * scale, which keeps each label under its point. Without a yAxisformat from the caller the frame
 * has no value axes.
 */
import { scaleLinear } from 'd3-scale';
import { curveNatural, line } from 'd3-shape';
import { memo } from 'react';
import { Circle, Path } from 'react-native-svg';
import { themes } from '../theme/themes';
import { ChartFrame, type ChartProps } from './ChartFrame';
import { EmptyPlot } from './EmptyPlot';
import { Grid } from './Grid';
import { valueScale, valueTicks } from './valueScale';

interface LineChartProps extends ChartProps {
  data?: readonly { value: number }[];
  decoratorRadius?: number;
  /** Further room beside the line. */
  left?: number;
  right?: number;
  /**
   * Lines at the ticks worked out from the same range and tick count that the value axes get.
   */
  grid?: boolean;
  /** A dot on every value. */
  decorator?: boolean;
}

const inset = 10;

/** Values as a smooth line. */
export const LineChart = memo(function LineChart({
  data = [],
  color = themes.chartColor.orange,
  decoratorRadius = 2,
  left = 0,
  right = 0,
  grid,
  decorator,
  ...rest
}: LineChartProps) {
  const values = data.map(({ value }) => value);
  const range = { values, min: rest.min, max: rest.max };
  // At least one place wide, so that a single value doesn't leave the scale a domain without
  // length; that value stands at the left.
  const domain = [0, Math.max(values.length - 1, 1)] as const;
  // Two radii on either side keep the outer dots from being cut off. The room is there without
  // dots, too.
  const sides = { left: left + 2 * decoratorRadius, right: right + 2 * decoratorRadius };
  return (
    <ChartFrame {...rest} {...sides} range={range} count={values.length} domain={domain}>
      {({ width, height }) => {
        // With a width of 208, the default radius and five values, the places 0 to 4 run from 4 to
        // 204, 50 apart.
        const x = scaleLinear([...domain], [sides.left, width - sides.right]);
        const y = valueScale(range, height, inset);
        // For no values d3 returns null, which brings up the empty plot instead.
        const path = line<number>((_, i) => x(i), y).curve(curveNatural)(values);
        return (
          <>
            {grid && <Grid at={valueTicks(range, rest.numberOfTicks).map(y)} width={width} />}
            {path === null && <EmptyPlot y={height - inset} width={width} />}
            {path !== null && <Path d={path} stroke={color} strokeWidth={1.5} fill="none" />}
            {decorator &&
              values.map((value, i) => (
                <Circle key={i} cx={x(i)} cy={y(value)} r={decoratorRadius} fill={color} />
              ))}
          </>
        );
      }}
    </ChartFrame>
  );
});

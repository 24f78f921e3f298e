/*
 * Draws a bar for each number, standing on min or, without it, on 0. ChartFrame measures the plot
 * and calls back with its size, and the same range serves its value axes and the bars, so the two
 * agree. With String as the default format, the value axes are there unless a caller changes that.
 * The component is memoised, so new values need a new array.
 */
import { memo } from 'react';
import { Rect } from 'react-native-svg';
import { themes } from '../theme/themes';
import { ChartFrame, type ChartProps } from './ChartFrame';
import { EmptyPlot } from './EmptyPlot';
import { valueScale } from './valueScale';

interface BarChartProps extends ChartProps {
  data?: readonly number[];
  /** Share of its band that a bar fills. */
  scale?: number;
}

const inset = 10;

/** Values as bars. */
export const BarChart = memo(function BarChart({
  data = [],
  color = themes.chartColor.orange,
  scale = 0.3,
  yAxisformat = String,
  ...rest
}: BarChartProps) {
  // The lowest bar is seen, too.
  const base = rest.min ?? 0;
  // With the base among the values, the range isn't empty even when data is.
  const range = { values: [base, ...data], max: rest.max };
  // Half a place more on either side puts each label under the middle of its band: five values run
  // from -0.5 to 4.5.
  const domain = [-0.5, Math.max(data.length, 1) - 0.5] as const;
  return (
    <ChartFrame
      {...rest}
      yAxisformat={yAxisformat}
      range={range}
      count={data.length}
      domain={domain}
    >
      {({ width, height }) => {
        const y = valueScale(range, height, inset);
        // At a width of 100 five bands are 20 wide. With a scale of 0.3 the second bar runs from
        // 1.35 * 20 = 27 to 33, around its band's middle at 30.
        const band = width / Math.max(data.length, 1);
        if (!data.length) return <EmptyPlot y={height - inset} width={width} />;
        return data.map((value, i) => (
          <Rect
            key={i}
            x={(i + (1 - scale) / 2) * band}
            y={Math.min(y(value), y(base))}
            width={band * scale}
            height={Math.abs(y(base) - y(value))}
            fill={color}
          />
        ));
      }}
    </ChartFrame>
  );
});

/*
 * Draws the amounts of a period as a filled area with dots, on a value axis that starts at zero.
 * The data is first turned into points and a matching axis, and the highest point sets the top of
 * the scale. ChartBase then hands back a plot whose x and y functions place the grid, area and
 * dots alike, while a tooltip over it reads the same points.
 */
import { area } from 'd3-shape';
import { useId, useMemo } from 'react';
import { LinearGradient, Path, Stop } from 'react-native-svg';
import { ChartValueTooltip } from '@/ui/charts/ChartValueTooltip';
import { Grid } from '@/ui/charts/Grid';
import type { ChartPoint } from '@/ui/charts/readOut';
import { valueTicks } from '@/ui/charts/valueScale';
import { periodAxis } from './axes';
import { ChartBase, Dots, type PeriodChartProps } from './ChartBase';
import { activeWindow } from './points';

/** From 100,000 on with a prefix, as "120k". */
export function shortFigure(value: number): string {
  if (value < 1e5) return String(value);
  // 120,000 gives "120k" and 1,234,567 gives "1.23457M". Number drops the zeros that toPrecision
  // pads with, as in "120.000".
  const [unit, prefix] = value < 1e6 ? [1e3, 'k'] : [1e6, 'M'];
  return `${Number((value / unit).toPrecision(6))}${prefix}`;
}

/**
 * Needs a colour written as #rrggbb, since the channels are cut out at fixed places. Each is
 * multiplied by about 1.195 and capped: 100 becomes 120, while 220 would be 263 and stays at 255.
 */
function brighter(color: string): string {
  const channels = [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));
  return `rgb(${channels.map((value) => Math.min(Math.round(value * Math.sqrt(1 / 0.7)), 255)).join()})`;
}

/** What was counted in each hour or on each day of the period. */
export function ActivityAreaChart({
  data,
  span,
  is12hours,
  color,
}: PeriodChartProps & { color: string }) {
  const gradient = useId();
  // Points and axis come from one call and belong together; taking either from elsewhere could
  // shift the area against its labels.
  const { points, axis } = useMemo(
    () =>
      activeWindow(
        data.map(({ value }) => value),
        periodAxis(span, is12hours),
      ),
    [data, span, is12hours],
  );
  // The 0 inside Math.max keeps an empty list from giving -Infinity.
  const values = [0, Math.max(0, ...points.map(({ y }) => y))] as const;
  const [first, last] = axis.range;
  // Later children paint over earlier ones, so the grid lies under the area and the dots on top.
  // For an empty list area returns null, which becomes an empty path.
  return (
    <ChartBase
      axis={axis}
      values={values}
      valueLabel={shortFigure}
      over={
        <ChartValueTooltip
          // It remembers the label that it read last, which another period has too.
          key={span.kind + span.key}
          data={points}
          domain={[0, last - first]}
          xFormatLabel={axis.label}
          yFormatLabel={shortFigure}
        />
      }
    >
      {(plot) => (
        <>
          <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
            <Stop offset={0} stopColor={brighter(color)} />
            <Stop offset={1} stopColor={color} />
          </LinearGradient>
          <Grid at={valueTicks({ values }).map(plot.y)} width={plot.width} />
          <Path
            d={
              area<ChartPoint>(
                ({ x }) => plot.x(x),
                plot.y(0),
                ({ y }) => plot.y(y),
              )(points) ?? ''
            }
            fill={`url(#${gradient})`}
          />
          <Dots points={points} plot={plot} color={color} />
        </>
      )}
    </ChartBase>
  );
}

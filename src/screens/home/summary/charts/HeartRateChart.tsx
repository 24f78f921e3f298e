/*
 * Draws heart rates as a smooth line between two dashed limits. All valid readings of the period
 * set the limits and the value axis, while line and dots use just those for the range in sight.
 * For a day that range comes from useZoom and changes as FingerLayer reports pans and zooms; other
 * spans stay whole.
 */
import { curveMonotoneX, line } from 'd3-shape';
import { useMemo } from 'react';
import { Line, Path } from 'react-native-svg';
import { DATETYPE } from '@/app/config/activityTypes';
import { themes } from '@/ui';
import type { ChartPoint } from '@/ui/charts/readOut';
import { clockText, CLOSE_BY, dayAxis, periodAxis, WHOLE_DAY } from './axes';
import { ChartBase, Dots, type PeriodChartProps, type Plot } from './ChartBase';
import { FingerLayer } from './FingerLayer';
import { inSight, readings } from './points';
import { useZoom } from './useZoom';

/** What the value axis shows while nothing was measured. */
const RESTING = [60, 120] as const;

const Limit = ({ at, plot, color }: { at: number; plot: Plot; color: string }) => (
  <Line
    x1={0}
    x2={plot.width}
    y1={plot.y(at)}
    y2={plot.y(at)}
    stroke={color}
    strokeDasharray="5 5"
  />
);

/** The heart rate as a line between its lowest and its highest. A day can be zoomed. */
export function HeartRateChart({
  data,
  span,
  is12hours,
  color,
}: PeriodChartProps & { color: string }) {
  const isDay = span.kind === DATETYPE.DAY;
  // Zeros are dropped before anything else uses the points; one of them would pull the lower limit
  // and the line down to 0.
  const points = useMemo(() => readings(data, span, 1).filter(({ y }) => y > 0), [data, span]);
  const days = periodAxis(span, is12hours);
  const zoom = useZoom(span, points, isDay ? WHOLE_DAY : days.range);
  const axis = isDay ? dayAxis(zoom.range, is12hours) : days;
  const shown = inSight(points, zoom.range);
  const rates = points.map(({ y }) => y);
  // Taken from all points and not from shown, so the value axis stays still during a pan. Without
  // points Math.min would give Infinity, hence the resting range.
  const values = rates.length ? ([Math.min(...rates), Math.max(...rates)] as const) : RESTING;
  // A single reading makes no line.
  const hasDots = zoom.range[1] - zoom.range[0] <= CLOSE_BY || points.length === 1;
  // On a day a finger at minute 187 looks for the reading nearest to 185; elsewhere 3.7 counts as
  // day 3. With closest undefined, Fingers never finds a zoom wide enough and returns no range.
  // The monotone curve doesn't swing past its points, so the line stays within both limits.
  return (
    <ChartBase
      axis={axis}
      values={values}
      over={
        <FingerLayer
          {...zoom}
          points={points}
          shown={shown}
          closest={isDay ? 30 : undefined}
          minSpace={isDay ? 5 : 1}
          xFormatLabel={isDay ? clockText : axis.label}
        />
      }
    >
      {(plot) => (
        <>
          <Limit at={values[0]} plot={plot} color={themes.color.yellow} />
          <Limit at={values[1]} plot={plot} color={themes.color.red} />
          <Path
            d={
              line<ChartPoint>(
                ({ x }) => plot.x(x),
                ({ y }) => plot.y(y),
              ).curve(curveMonotoneX)(shown) ?? ''
            }
            stroke={color}
            strokeWidth={2}
            strokeLinejoin="round"
            fill="none"
          />
          {hasDots && <Dots points={shown} plot={plot} color={color} />}
        </>
      )}
    </ChartBase>
  );
}

/*
 * Draws single temperatures as coloured dots under a legend, with a line across the plot at each
 * tick of the value axis. The readings are placed once per data and span, then cut to the range
 * that useZoom holds. FingerLayer gets that same range and reports a new one through it, after
 * which axis, dots and marker are drawn again from the new range.
 */
import { useMemo } from 'react';
import { Circle, Line } from 'react-native-svg';
import { DATETYPE } from '@/app/config/activityTypes';
import type { MeasurementSystem } from '@/app/config/measurement';
import { colorOfBodyTemperature, temperatureScale } from '../../temperatureScale';
import { BandsLegend } from '../TemperatureBands';
import { clockText, dayAxis, periodAxis, WHOLE_DAY } from './axes';
import { ChartBase, type PeriodChartProps } from './ChartBase';
import { FingerLayer } from './FingerLayer';
import { inSight, readings } from './points';
import { useZoom } from './useZoom';

/**
 * Used both for placing the readings and for rounding the finger down: a touch at minute 187 looks
 * for the point nearest to 185.
 */
const SLOT_MINUTES = 5;

/** The smallest span: of a day in minutes, of a month in days. A week has no zoom. */
const closest = { [DATETYPE.DAY]: 30, [DATETYPE.WEEK]: undefined, [DATETYPE.MONTH]: 2 };

/** Temperatures as dots in the colours of their bands, on a fixed scale. */
export function BodyTemperatureChart({
  data,
  span,
  is12hours,
  unit,
}: PeriodChartProps & { unit: MeasurementSystem }) {
  // The limits are compared with the values as they are, so unit has to be the one that data is
  // in.
  const { sign, ticks, MIN, MAX } = temperatureScale[unit];
  const isDay = span.kind === DATETYPE.DAY;
  const points = useMemo(() => readings(data, span, SLOT_MINUTES), [data, span]);
  const days = periodAxis(span, is12hours);
  const zoom = useZoom(span, points, isDay ? WHOLE_DAY : days.range);
  const { range } = zoom;
  // A day's axis is made anew for the range in sight. Other spans keep their ticks and lose those
  // outside: with a range of 10 to 12, a tick at 15 goes.
  const axis = isDay
    ? dayAxis(range, is12hours)
    : { ...days, range, ticks: days.ticks.filter((tick) => tick >= range[0] && tick <= range[1]) };
  // Readings beyond the fixed scale are left out, since they would land outside the plot's value
  // range. FingerLayer still receives them in points.
  const shown = inSight(points, range).filter(({ y }) => y >= MIN && y <= MAX);
  // The circles are keyed by x, so no two shown points may share a place.
  return (
    <>
      <BandsLegend />
      <ChartBase
        axis={axis}
        values={[MIN, MAX]}
        valueTicks={ticks}
        over={
          <FingerLayer
            {...zoom}
            points={points}
            shown={shown}
            closest={closest[span.kind]}
            minSpace={isDay ? SLOT_MINUTES : undefined}
            xFormatLabel={isDay ? clockText : axis.label}
            yFormatLabel={(value) => `${value}${sign}`}
            yFontSize={12}
          />
        }
      >
        {(plot) => (
          <>
            {ticks.map((tick) => (
              <Line
                key={tick}
                x1={0}
                x2={plot.width}
                y1={plot.y(tick)}
                y2={plot.y(tick)}
                stroke="#c5c5c5"
              />
            ))}
            {shown.map(({ x, y }) => (
              <Circle
                key={x}
                cx={plot.x(x)}
                cy={plot.y(y)}
                r={4}
                fill={colorOfBodyTemperature(y, unit)}
              />
            ))}
          </>
        )}
      </ChartBase>
    </>
  );
}

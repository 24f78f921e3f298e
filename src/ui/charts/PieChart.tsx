/*
 * Draws shares of a whole as thick arcs, each beginning where the one before it ends. The angles
 * are added up before the size is known, and the arcs are drawn once Measured gives the room.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Path } from 'react-native-svg';
import { describeArc } from '@/app/utils/drawing/arcs';
import { Measured } from './Measured';
import type { StageSegment } from './stageSegment';

interface PieChartProps {
  data?: readonly StageSegment[];
  /** Where the first segment begins, in degrees from the top. */
  startAngle?: number;
  /** Has no effect. */
  endAngle?: number;
  style?: StyleProp<ViewStyle>;
}

/** A broad ring of segments, one after another clockwise. */
export const PieChart = memo(function PieChart({
  data = [],
  startAngle = 0,
  style,
}: PieChartProps) {
  // One percent is 3.6 degrees. Shares of 50 and 25 from 0 give 0, 180 and 270: one entry more
  // than there are segments, so that segment i runs from entry i to entry i + 1.
  const starts = data.reduce(
    (angles, { percent }) => [...angles, (angles.at(-1) ?? 0) + 3.6 * percent],
    [startAngle],
  );
  return (
    <Measured style={style}>
      {({ width, height }) => {
        // The middle of the ring, not its edge. At a width of 180 it is 60 with a stroke of 40, so
        // the ring covers 40 to 80 from the centre.
        const radius = width / 3;
        return data.map(
          ({ percent, color, key }, i) =>
            percent > 0 && (
              <Path
                key={key || i}
                d={describeArc(width / 2, height / 2, radius, starts[i] ?? 0, starts[i + 1] ?? 0)}
                stroke={color}
                strokeWidth={(2 * radius) / 3}
                fill="none"
              />
            ),
        );
      }}
    </Measured>
  );
});

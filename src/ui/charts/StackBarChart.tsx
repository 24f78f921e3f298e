/*
 * Draws a Rect for each segment with a percent above 0, once Measured supplies the size;
 * stripPlace and percent both turn into shares of that width.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Rect } from 'react-native-svg';
import { Measured } from './Measured';
import { stripOrigin, stripPlace, type StageSegment } from './stageSegment';

interface StackBarChartProps {
  data?: readonly StageSegment[];
  style?: StyleProp<ViewStyle>;
}

/** One night as a strip of its stages, on the sixteen hours from six in the evening. */
export const StackBarChart = memo(function StackBarChart({ data = [], style }: StackBarChartProps) {
  // The first segment alone fixes the origin, so it must be the night's earliest. If it starts at
  // 23:00, the origin is 18:00 that day and a segment at 02:00 begins at 8/16 of the width.
  const origin = stripOrigin(data[0]?.time ?? '');
  return (
    <Measured style={style}>
      {({ width, height }) =>
        data.map(
          ({ time = '', percent, color, key }, i) =>
            percent > 0 && (
              <Rect
                key={key || i}
                x={stripPlace(time, origin) * width}
                width={(percent * width) / 100}
                height={height}
                fill={color}
              />
            ),
        )
      }
    </Measured>
  );
});

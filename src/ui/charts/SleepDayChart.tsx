import { Fragment, memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { describeArcl, polarToCartesian } from '@/app/utils/drawing/arcs';
import { i18n } from '@/i18n/i18n';
import { Touchable } from '../basics/Touchable';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { DialNumerals } from './DialNumerals';
import { PieChart } from './PieChart';
import type { StageSegment } from './stageSegment';

interface SleepDayChartProps {
  width?: number;
  height?: number;
  /** The stages, in parts of a hundred of twelve hours. */
  data?: readonly StageSegment[];
  /** The clock's angle at the first of them. */
  startAngle?: number;
  endAngle?: number;
  /** From falling asleep to waking up, in degrees, 30 an hour; below 0 before midnight. */
  angles?: readonly (readonly [number, number])[];
  /** Hours of sleep. */
  total?: number | string;
  onPress?: () => void;
}

const { zoom } = mixin;
const { verySmall, small } = themes.fontSize;
const sleepColor = '#a5bffd';
const longWord = 5;
/** On a narrower dial the hours shrink with the hole that they stand in. */
const roomy = zoom(230);

/** A night on the dial of a clock: when one slept along the edge, how one slept around the hours of sleep. */
export const SleepDayChart = memo(function SleepDayChart({
  width = 1,
  height = 1,
  data,
  startAngle,
  endAngle,
  angles = [],
  total = 0,
  onPress,
}: SleepDayChartProps) {
  const centre = { x: width / 2, y: height / 2 };
  const radius = (9 * width) / 24;
  const dot = (angle: number) => {
    const { x, y } = polarToCartesian(centre.x, centre.y, radius, angle);
    return <Circle cx={x} cy={y} r={Math.min(5, width / 50)} fill={sleepColor} />;
  };
  const hours = i18n.t('HOURS');
  return (
    <View style={{ width, height }}>
      <Touchable
        onPress={onPress}
        accessibilityLabel={`${total} ${hours}`}
        style={[styles.disc, { borderRadius: width }]}
      >
        <DialNumerals width={width} />
        <View style={styles.layer}>
          <Svg width={width} height={height}>
            {angles.map(([from, to], i) => (
              <Fragment key={i}>
                {dot(from)}
                <Path
                  // A part of a degree less, so that a full turn is no arc from a point to itself.
                  d={describeArcl(centre.x, centre.y, radius, from, to - 0.01)}
                  stroke={sleepColor}
                  strokeWidth={2}
                  fill="none"
                />
                {dot(to)}
              </Fragment>
            ))}
          </Svg>
        </View>
        <PieChart
          data={data}
          startAngle={startAngle}
          endAngle={endAngle}
          style={{ width: (2 * width) / 3, height: (2 * width) / 3 }}
        />
        <View
          style={[
            styles.layer,
            styles.label,
            { transform: [{ scale: Math.min(1, width / roomy) }] },
          ]}
        >
          <Text style={mixin.lightFont(28, undefined, 1)}>{total}</Text>
          <Text
            style={[
              mixin.lightFont(hours.length > longWord ? 10 : verySmall),
              { lineHeight: mixin.line(small, small + 2) },
            ]}
          >
            {hours}
          </Text>
        </View>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
    boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.14)',
  },
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  label: { alignItems: 'center', justifyContent: 'center' },
});

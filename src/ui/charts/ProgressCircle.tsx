import { memo } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { bound } from '@/app/utils/numbers/limits';
import { hexToRGBA } from '@/app/utils/text/hexToRGBA';
import { Touchable } from '../basics/Touchable';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/glyphs';
import { isSystemFace } from '../theme/faces';
import { fittingSize } from '../theme/fittingSize';
import { mixin } from '../theme/mixin';
import { scale } from '../theme/scale';
import { themes } from '../theme/themes';
import { progressPath } from './progressPath';

interface ProgressCircleProps {
  /** Share of the goal, up to 100. */
  rate?: number;
  value?: number | string;
  unit?: string;
  icon?: IconName;
  largeIconSize?: number;
  radius?: number;
  strokeWidth?: number;
  color?: string;
  /** Draws the whole ring faintly under the part that is reached. */
  needCircle?: boolean;
  fill?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: (() => void) | null;
  /** Has no effect. */
  space?: number;
}

const { zoom } = mixin;
const longUnit = 6;
/** The unit moves up to its figure, less where square letters and marks stand higher than ours. */
const lift = isSystemFace ? 1 : 3;

/** An activity against its goal: a ring that fills clockwise around icon, figure and unit. */
export const ProgressCircle = memo(function ProgressCircle({
  rate = 0,
  value = 0,
  unit = '0',
  icon,
  largeIconSize,
  radius = 50,
  strokeWidth = zoom(6),
  color = themes.chartColor.yellow,
  needCircle = true,
  fill = '#FFF',
  textStyle,
  style,
  onPress,
}: ProgressCircleProps) {
  const ring = bound(1, radius, 100);
  const side = 2 * (ring + strokeWidth);
  const middle = side / 2;
  // The figure may use the width of the ring at its height; below it there is less.
  const room = (1.7 * ring - strokeWidth) / scale;
  const figureSize = Math.min(24, (0.6 * ring) / scale);
  const unitSize = Math.min(themes.fontSize.verySmall, 0.6 * figureSize);
  return (
    <Touchable
      onPress={onPress ?? undefined}
      style={[
        styles.disc,
        { width: side, height: side, borderRadius: side, backgroundColor: fill },
        style,
      ]}
    >
      <Svg width={side} height={side} style={[StyleSheet.absoluteFill]}>
        {needCircle && (
          <Circle
            cx={middle}
            cy={middle}
            r={ring}
            stroke={hexToRGBA(color, 0.3)}
            strokeWidth={strokeWidth}
            fill={fill}
          />
        )}
        <Path
          d={progressPath(middle, ring, rate)}
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          fill="none"
        />
      </Svg>
      {icon && <Icon name={icon} size={largeIconSize ?? 0.46 * ring} color={color} />}
      <Text
        numberOfLines={1}
        style={[
          mixin.lightFont(fittingSize(String(value), figureSize, room), undefined, 1),
          { lineHeight: zoom(figureSize) },
          textStyle,
        ]}
      >
        {value}
      </Text>
      <Text
        numberOfLines={1}
        style={[
          mixin.lightFont(fittingSize(unit, unitSize, 0.6 * room), undefined, 1),
          // A degree sign stands higher than the letters.
          {
            lineHeight: mixin.line(unitSize, unitSize + 4),
            marginTop: unit.includes('°') ? 0 : -zoom(lift),
          },
          textStyle,
          // The room between its letters doesn't shrink with them.
          unit.length > longUnit && {
            fontSize: zoom(fittingSize(unit, 10, 0.85 * room - unit.length / scale)),
          },
        ]}
      >
        {unit}
      </Text>
    </Touchable>
  );
});

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0px 1px 5px rgba(0, 0, 0, 0.12)',
  },
});

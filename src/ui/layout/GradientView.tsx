import { useId } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';

interface GradientViewProps extends ViewProps {
  /** First to last, spread evenly. */
  colors: readonly string[];
  /** Where the first and the last colour lie, as fractions of the width and the height. */
  start?: readonly [x: number, y: number];
  end?: readonly [x: number, y: number];
}

/** Phones drop the opacity that a stop's colour has, as in "#FFFFFF40". */
const stopOf = (color: string) =>
  /^#[\da-f]{8}$/i.test(color)
    ? { stopColor: color.slice(0, 7), stopOpacity: parseInt(color.slice(7), 16) / 255 }
    : { stopColor: color };

/** A view filled with a gradient: from the top to the bottom, or between two points. */
export function GradientView({
  colors,
  start = [0, 0],
  end = [0, 1],
  style,
  children,
  ...rest
}: GradientViewProps) {
  const id = useId();
  const percent = (fraction: number) => `${fraction * 100}%`;
  return (
    <View {...rest} style={[{ overflow: 'hidden' }, style]}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width="100%" height="100%">
          <LinearGradient
            id={id}
            x1={percent(start[0])}
            y1={percent(start[1])}
            x2={percent(end[0])}
            y2={percent(end[1])}
          >
            {colors.map((color, position) => (
              <Stop
                key={position}
                offset={position / Math.max(1, colors.length - 1)}
                {...stopOf(color)}
              />
            ))}
          </LinearGradient>
          <Rect width="100%" height="100%" fill={`url(#${id})`} />
        </Svg>
      </View>
      {children}
    </View>
  );
}

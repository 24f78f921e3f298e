import type { StyleProp, ViewStyle } from 'react-native';
import { Text } from 'react-native-svg';
import { axisText, labelWidth } from './axisText';
import { Measured } from './Measured';
import { valueScale, valueTicks, type ValueRange } from './valueScale';

interface YAxisProps extends ValueRange {
  /** About how many labels there are, or the labelled values. */
  ticks?: number | readonly number[];
  format: (value: number) => string | number;
  /** Room above the highest and below the lowest value. */
  inset?: number;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** The labels beside a plot, at the heights of their values; as wide as they are. */
export function YAxis({ ticks, format, inset = 10, fontSize = 12, style, ...range }: YAxisProps) {
  const labels = valueTicks(range, ticks).map((value) => ({ value, text: String(format(value)) }));
  const width = labelWidth(
    labels.map(({ text }) => text),
    fontSize,
  );
  return (
    <Measured style={[{ width: Math.ceil(width) + 2 }, style]}>
      {(size) => {
        const y = valueScale(range, size.height, inset);
        return labels.map(({ value, text }) => (
          <Text
            key={value}
            {...axisText}
            x={size.width / 2}
            y={y(value) + fontSize * 0.35}
            fontSize={fontSize}
            textAnchor="middle"
          >
            {text}
          </Text>
        ));
      }}
    </Measured>
  );
}

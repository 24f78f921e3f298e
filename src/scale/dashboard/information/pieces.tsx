/*
 * Supplies the two building blocks of the information pages: a paragraph whose flags add styles,
 * and a coloured box for the head of a column or row. The box measures its own width and sizes its
 * text to suit.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { GradientView, mixin, themes } from '@/ui';
import { fittingSize } from '@/ui/theme/fittingSize';
import type { ScaleChartMetric } from '../metrics';
import { useSize } from '../parts/useSize';

interface InfoTextProps {
  header?: boolean;
  bold?: boolean;
  bullet?: boolean;
  center?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * Later styles win: `bold` changes the face of a header too, and `textStyle` can override
 * everything before it.
 */
export const InfoText = ({
  header,
  bold,
  bullet,
  center,
  textStyle,
  children,
}: PropsWithChildren<InfoTextProps>) => (
  <Text
    style={[
      styles.plain,
      header && styles.header,
      bold && themes.face.Bold,
      center && styles.center,
      textStyle,
    ]}
  >
    {bullet && '•  '}
    {children}
  </Text>
);

export type Gradient = ScaleChartMetric['headerGradient'];

interface HeadingBoxProps {
  gradient: Gradient;
  /**
   * Must not be empty, as the smallest size is taken over the lines. An undefined or empty line
   * may be among them and is not drawn.
   */
  lines: readonly (string | undefined)[];
  height?: number;
  textSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** The head of a table's column or row. */
export function HeadingBox({
  gradient,
  lines,
  height = 50,
  textSize = 20,
  style,
}: HeadingBoxProps) {
  const { width, onLayout } = useSize();
  // All lines share the smallest size that any of them needs, so the longest usually decides. Each
  // may take 80% of the box: 160 of a width of 200.
  const fontSize = Math.min(
    ...lines.map((line = '') => fittingSize(line, mixin.fontSize(textSize), 0.8 * width)),
  );
  return (
    <GradientView
      colors={gradient}
      end={[1, 0]}
      style={[styles.box, { height }, style]}
      onLayout={onLayout}
    >
      {lines.map(
        (line, at) =>
          !!line && (
            <Text key={at} style={[styles.heading, { fontSize }]}>
              {line}
            </Text>
          ),
      )}
    </GradientView>
  );
}

const GREY = '#9198ab';

const styles = StyleSheet.create({
  plain: { ...mixin.regularFont(16, GREY), lineHeight: mixin.fontSize(22), marginTop: 16 },
  header: {
    ...mixin.mediumFont(20, GREY),
    lineHeight: mixin.fontSize(26),
    marginTop: 20,
    textAlign: 'center',
  },
  center: { textAlign: 'center' },
  box: { justifyContent: 'center', borderRadius: 4 },
  heading: { ...themes.face.Bold, color: themes.color.white, textAlign: 'center' },
});

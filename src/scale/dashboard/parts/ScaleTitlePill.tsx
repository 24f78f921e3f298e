/*
 * Draws a heading of up to two lines, centred on a gradient strip with rounded upper corners.
 * Without colours from the caller, teal runs into mint. The `styles` constant is initialised after
 * the component, which works because it is read when the pill renders, and by then the module has
 * been evaluated.
 */
import { StyleSheet, Text } from 'react-native';
import { GradientView, mixin, themes } from '@/ui';
import { scaleColors } from '../scaleColors';

interface ScaleTitlePillProps {
  title?: string;
  titleHeight?: number;
  firstStopColor?: string;
  secondStopColor?: string;
}

/** The title of a white card, on a gradient. */
export const ScaleTitlePill = ({
  title,
  titleHeight = mixin.zoom(42),
  firstStopColor = scaleColors.teal,
  secondStopColor = scaleColors.mint,
}: ScaleTitlePillProps) => (
  <GradientView
    colors={[firstStopColor, secondStopColor]}
    end={[0.8, 0]}
    style={[styles.pill, { height: titleHeight }]}
  >
    <Text role="heading" numberOfLines={2} style={styles.title}>
      {title}
    </Text>
  </GradientView>
);

const { middle } = themes.fontSize;

const styles = StyleSheet.create({
  pill: { justifyContent: 'center', borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  title: {
    ...mixin.boldFont(middle, themes.color.white, 2),
    lineHeight: mixin.fontSize(middle + 3),
    marginHorizontal: 12,
    textAlign: 'center',
  },
});

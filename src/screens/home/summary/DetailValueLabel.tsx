import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, mixin, themes } from '@/ui';

export const alignments = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

export type Align = keyof typeof alignments;

interface DetailValueLabelProps {
  title: string;
  value: string | number;
  unit: string;
  color?: string;
  align?: Align;
  icon?: 'achieve' | 'goal';
  style?: StyleProp<ViewStyle>;
}

const { verySmall, small, middle } = themes.fontSize;
const LONG_TITLE = 15;
const LONG_FIGURE = 4;

/** A figure with its unit, under its name. */
export function DetailValueLabel(props: DetailValueLabelProps) {
  const { title, value, unit, color, align = 'left', icon, style } = props;
  const titleFont =
    title.length > LONG_TITLE
      ? mixin.boldFont(small - 2, themes.color.red)
      : mixin.boldFont(small, color);
  const valueSize = String(value).length > LONG_FIGURE ? small : middle;
  const unitSize = unit.length > LONG_FIGURE ? verySmall : small;
  return (
    <View accessible style={[styles.column, { alignItems: alignments[align] }, style]}>
      {icon && <Icon name={icon} size={mixin.zoom(16)} color={color} />}
      <Text style={[titleFont, styles.line, { textAlign: align }]}>{title}</Text>
      <View style={styles.figure}>
        <Text style={[mixin.regularFont(valueSize), styles.line]}>{value}</Text>
        <Text style={[mixin.lightFont(unitSize), styles.line, styles.unit]}>{unit}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: mixin.zoom(110) },
  line: { lineHeight: mixin.zoom(20) },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  unit: { marginLeft: 4 },
});

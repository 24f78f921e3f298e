import { Text } from 'react-native';
import { themes } from '../theme/themes';
import type { PickerItemStyle } from './Picker';

interface PickerRowProps {
  label: string;
  chosen: boolean;
  /** Room for the text, once it is known. */
  width: number;
  style: PickerItemStyle;
}

/** Widths of the face's letters lie about here, in parts of the type size. */
const letter = 0.56;
const smallest = 0.6;

/** A long name is set smaller before it is cut. */
const fitting = (label: string, size: number, width: number) =>
  width > 0 ? size * Math.max(smallest, Math.min(1, width / (label.length * letter * size))) : size;

export function PickerRow({ label, chosen, width, style }: PickerRowProps) {
  const size = style.fontSize ?? themes.fontSize.middle;
  const { selectedItemColor = themes.color.blue, selectedItemFontFamily } = style;
  return (
    <Text
      numberOfLines={1}
      style={{
        fontSize: fitting(label, chosen ? Math.max(themes.fontSize.large, size) : size, width),
        color: chosen ? selectedItemColor : (style.color ?? themes.color.normalTextColor),
        fontFamily: chosen
          ? (selectedItemFontFamily ?? themes.fontFamily.Bold)
          : (style.fontFamily ?? themes.fontFamily.Regular),
        fontWeight: chosen ? undefined : style.fontWeight,
      }}
    >
      {label}
    </Text>
  );
}

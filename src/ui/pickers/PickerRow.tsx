import { Text } from 'react-native';
import { fittingSize } from '../theme/fittingSize';
import { themes } from '../theme/themes';
import type { PickerItemStyle } from './Picker';

interface PickerRowProps {
  label: string;
  chosen: boolean;
  /** Room for the text, once it is known. */
  width: number;
  style: PickerItemStyle;
}

const sizeOf = (style: PickerItemStyle) => style.fontSize ?? themes.fontSize.middle;

/** The chosen row is never smaller than the others. */
export const chosenSize = (style: PickerItemStyle) =>
  Math.max(themes.fontSize.large, sizeOf(style));

export function PickerRow({ label, chosen, width, style }: PickerRowProps) {
  const size = chosen ? chosenSize(style) : sizeOf(style);
  const { selectedItemColor = themes.color.blue, selectedItemFontFamily } = style;
  return (
    <Text
      numberOfLines={1}
      style={{
        fontSize: fittingSize(label, size, width),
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

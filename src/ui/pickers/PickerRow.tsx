import { Text } from 'react-native';
import { fittingSize } from '../snapList/fittingSize';
import { themes } from '../theme/themes';
import type { PickerItemStyle } from './Picker';

interface PickerRowProps {
  label: string;
  chosen: boolean;
  /** Room for the text, once it is known. */
  width: number;
  style: PickerItemStyle;
}

export function PickerRow({ label, chosen, width, style }: PickerRowProps) {
  const size = style.fontSize ?? themes.fontSize.middle;
  const { selectedItemColor = themes.color.blue, selectedItemFontFamily } = style;
  return (
    <Text
      numberOfLines={1}
      style={{
        fontSize: fittingSize(label, chosen ? Math.max(themes.fontSize.large, size) : size, width),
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

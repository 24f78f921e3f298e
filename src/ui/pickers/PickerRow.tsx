/*
 * Draws the text of one row in its chosen or its plain look. `Picker` also uses `chosenSize` to
 * keep its rows high enough for the larger text.
 */
import { Text } from 'react-native';
import { inFace } from '../theme/faces';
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

const { Bold, Regular } = themes.fontFamily;

const sizeOf = (style: PickerItemStyle) => style.fontSize ?? themes.fontSize.middle;

/** The chosen row is never smaller than the others. */
export const chosenSize = (style: PickerItemStyle) =>
  Math.max(themes.fontSize.large, sizeOf(style));

/**
 * The chosen row passes over `color`, `fontFamily` and `fontWeight` of the style: without its own
 * two settings it is blue and bold. The size goes through `fittingSize` with the label and the
 * width, which is 0 before the wheel is measured.
 */
export function PickerRow({ label, chosen, width, style }: PickerRowProps) {
  const size = chosen ? chosenSize(style) : sizeOf(style);
  const { selectedItemColor = themes.color.blue, selectedItemFontFamily } = style;
  return (
    <Text
      numberOfLines={1}
      style={{
        fontSize: fittingSize(label, size, width),
        color: chosen ? selectedItemColor : (style.color ?? themes.color.normalTextColor),
        fontWeight: chosen ? undefined : style.fontWeight,
        ...inFace(chosen ? (selectedItemFontFamily ?? Bold) : (style.fontFamily ?? Regular)),
      }}
    >
      {label}
    </Text>
  );
}

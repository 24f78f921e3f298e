/*
 * Draws a horizontal line as a filled view that stretches across its parent, with `width` as its
 * height.
 */
import { StyleSheet, View } from 'react-native';
import { themes } from '../theme/themes';

interface DividerProps {
  /** Space above and below the line. */
  top?: number;
  bottom?: number;
  /** Thickness of the line. */
  width?: number;
  color?: string;
}

/**
 * Without properties it is the thinnest line the device draws, with no space around it.
 */
export const Divider = ({
  top = 0,
  bottom = 0,
  width = StyleSheet.hairlineWidth,
  color = themes.color.borderColor,
}: DividerProps) => (
  <View
    role="separator"
    style={{
      alignSelf: 'stretch',
      height: width,
      marginTop: top,
      marginBottom: bottom,
      backgroundColor: color,
    }}
  />
);

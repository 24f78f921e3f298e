import type { PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { pickerStyles } from './pickerStyles';

/** Wheels over the band that marks the chosen row. */
export const WheelBand = ({
  style,
  children,
}: PropsWithChildren<{ style: StyleProp<ViewStyle> }>) => (
  <View style={style}>
    <View style={pickerStyles.curtain} />
    {children}
  </View>
);

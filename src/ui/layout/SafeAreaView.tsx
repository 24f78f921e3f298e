import { useContext } from 'react';
import { View, type ViewProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { themes, type ForceInset } from '../theme/themes';

export interface SafeAreaViewProps extends ViewProps {
  forceInset?: ForceInset;
}

/** A view that keeps the chosen edges clear of the status bar, the notch and the home bar. */
export function SafeAreaView({
  forceInset = themes.forceInset.std,
  style,
  ...rest
}: SafeAreaViewProps) {
  const insets = useContext(SafeAreaInsetsContext);
  const room = {
    paddingTop: forceInset.top === 'always' ? insets?.top : 0,
    paddingBottom: forceInset.bottom === 'always' ? insets?.bottom : 0,
  };
  return <View {...rest} style={[style, room]} />;
}

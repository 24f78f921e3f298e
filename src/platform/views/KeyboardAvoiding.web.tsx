import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { onKeyboard } from '../keyboard';

export function KeyboardAvoiding({ style, ...rest }: ViewProps) {
  const [covered, setCovered] = useState(0);
  useEffect(() => onKeyboard(setCovered), []);
  return <View {...rest} style={[style, { paddingBottom: covered }]} />;
}

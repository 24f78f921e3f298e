import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type TextStyle } from 'react-native';

interface BulletLineProps {
  bullet?: string;
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

/** An item of a list. Its further lines begin under its first word. */
export const BulletLine = ({ bullet = '•', style, children }: BulletLineProps) => (
  <View style={{ flexDirection: 'row', gap: 8 }}>
    <Text aria-hidden style={style}>
      {bullet}
    </Text>
    <Text style={[style, { flexShrink: 1 }]}>{children}</Text>
  </View>
);

import type { PropsWithChildren } from 'react';
import { Text, View } from 'react-native';
import { themes } from '../theme/themes';

/** One widget in one state, under a word about it. */
export const Sample = ({
  title,
  dark = false,
  children,
}: PropsWithChildren<{ title: string; dark?: boolean }>) => (
  <View style={{ paddingHorizontal: 16, paddingBottom: 20 }}>
    <Text
      style={{
        marginBottom: 8,
        color: '#6a7080',
        ...themes.face.Medium,
        fontSize: 12,
      }}
    >
      {title}
    </Text>
    <View style={dark && { padding: 12, borderRadius: 8, backgroundColor: '#3d4350' }}>
      {children}
    </View>
  </View>
);

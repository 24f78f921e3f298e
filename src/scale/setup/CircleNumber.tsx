import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { themes } from '@/ui';

interface CircleNumberProps {
  title?: string;
  radius?: number;
  fontSize?: number;
  bgColor?: string;
  fontColor?: string;
  style?: StyleProp<ViewStyle>;
}

const centred = { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' } as const;

/** The round badge of a step. */
export function CircleNumber({
  title = '?',
  radius = 13,
  fontSize = 20,
  bgColor = themes.color.red,
  fontColor = themes.color.white,
  style,
}: CircleNumberProps) {
  const circle = { width: 2 * radius, height: 2 * radius, borderRadius: radius };
  const type = { fontSize, lineHeight: 2 * radius, ...themes.face.Bold };
  return (
    <View style={[centred, circle, { backgroundColor: bgColor }, style]}>
      <Text style={[type, { color: fontColor }]}>{` ${title} `}</Text>
    </View>
  );
}

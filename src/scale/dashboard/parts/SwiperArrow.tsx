import { Text } from 'react-native';
import { themes } from '@/ui/theme/themes';

const SwiperArrow = ({ text, color }: { text: string; color: string }) => (
  <Text style={{ ...themes.face.Light, fontSize: 50, lineHeight: 56, color }}>{text}</Text>
);

/** What the scale's pagers draw in place of chevrons. */
export const swiperArrows = (color: string) => ({
  previous: <SwiperArrow text="‹" color={color} />,
  next: <SwiperArrow text="›" color={color} />,
});

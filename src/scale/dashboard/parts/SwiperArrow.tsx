import { Text } from 'react-native';
import { themes } from '@/ui/theme/themes';

interface SwiperArrowProps {
  text: string;
  color: string;
  below: number;
}

const SwiperArrow = ({ text, color, below }: SwiperArrowProps) => (
  <Text style={{ ...themes.face.Light, fontSize: 50, lineHeight: 56, paddingBottom: below, color }}>
    {text}
  </Text>
);

/** What the scale's pagers draw in place of chevrons. Room below lifts them out of the middle. */
export const swiperArrows = (color: string, below = 0) => ({
  previous: <SwiperArrow text="‹" {...{ color, below }} />,
  next: <SwiperArrow text="›" {...{ color, below }} />,
});

import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { themes } from '@/ui/theme/themes';
import { scaleColors } from './scaleColors';
import { scaleImages } from './scaleImages';

interface CalendarBadgeProps {
  iconSize?: number;
  month?: string;
  day?: number;
}

/** A calendar's leaf. */
export function CalendarBadge({ iconSize = 60, month = 'JAN', day = 1 }: CalendarBadgeProps) {
  const line = (size: number, middle: number) => ({
    fontSize: iconSize * size,
    lineHeight: iconSize * size * 1.3,
    top: iconSize * (middle - size * 0.65),
  });
  return (
    <View style={{ width: iconSize, height: iconSize }}>
      <Image source={scaleImages.calendarIcon} style={styles.leaf} />
      <Text numberOfLines={1} style={[styles.month, line(1 / 8, 0.22)]}>
        {month}
      </Text>
      <Text style={[styles.day, line(1 / 3, 0.61)]}>{day}</Text>
    </View>
  );
}

const text = {
  position: 'absolute',
  left: 0,
  right: 0,
  textAlign: 'center',
  letterSpacing: 0.5,
} as const;

const styles = StyleSheet.create({
  leaf: { position: 'absolute', top: '5%', left: '5%', width: '90%', height: '90%' },
  month: { ...text, ...themes.face.Bold, color: themes.color.white },
  day: { ...text, ...themes.face.Medium, color: scaleColors.text },
});

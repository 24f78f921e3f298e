import { StyleSheet, Text, View } from 'react-native';
import { activityNames } from '@/app/config/activityTypes';
import { hexToRGBA } from '@/app/utils/text/hexToRGBA';
import { Icon, Touchable } from '@/ui';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';
import type { DashboardProps } from './Circles';

const { zoom } = mixin;
const tallest = zoom(66);

/** The values one below the other, each over a line that fills up to its goal. */
export function Rows({ items, height, onOpen }: DashboardProps) {
  const sorted = activityNames.flatMap((type) => items.filter((item) => item.type === type));
  const room = Math.min((height - zoom(6)) / items.length, tallest);
  const size = Math.min(room * 0.5, zoom(26));
  return (
    <View style={styles.rows}>
      {sorted.map(({ type, text, unit, icon, color, rate, isDimmed, isOpen }) => (
        <Touchable
          key={type}
          style={[styles.row, { height: room }, isDimmed && styles.dimmed]}
          onPress={isOpen ? () => onOpen(type) : undefined}
        >
          <View
            style={[
              styles.badge,
              { width: room * 0.66, height: room * 0.66, backgroundColor: hexToRGBA(color, 0.12) },
            ]}
          >
            <Icon name={icon} size={room * 0.42} color={color} />
          </View>
          <View style={styles.value}>
            <View style={styles.texts}>
              <Text style={[mixin.lightFont(1), { fontSize: size, lineHeight: size * 1.15 }]}>
                {text}
              </Text>
              <Text style={styles.unit}>{unit}</Text>
            </View>
            <View style={[styles.track, { backgroundColor: hexToRGBA(color, 0.2) }]}>
              <View style={[styles.reached, { backgroundColor: color, width: `${rate}%` }]} />
            </View>
          </View>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: zoom(25) },
  row: { flexDirection: 'row', alignItems: 'center', gap: zoom(14) },
  dimmed: { opacity: 0.2 },
  badge: { alignItems: 'center', justifyContent: 'center', borderRadius: 100 },
  value: { flex: 1 },
  texts: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    marginBottom: zoom(4),
  },
  unit: mixin.lightFont(themes.fontSize.verySmall, '#5d626b', 1),
  track: { height: zoom(4), borderRadius: zoom(2), overflow: 'hidden' },
  reached: { height: '100%', borderRadius: zoom(2) },
});

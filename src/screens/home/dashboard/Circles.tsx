import { StyleSheet, View } from 'react-native';
import type { ActivityName } from '@/app/config/activityTypes';
import { ProgressCircle } from '@/ui';
import type { HomeItem } from './homeItems';
import { placeCircles, ringWidth } from './placeCircles';

export interface DashboardProps {
  items: readonly HomeItem[];
  width: number;
  height: number;
  onOpen: (type: ActivityName) => void;
}

/** The values as rings against their goals, the steps in the middle. */
export function Circles({ items, width, height, onOpen }: DashboardProps) {
  const places = placeCircles(width, height, items.length > 6);
  return (
    <View style={StyleSheet.absoluteFill}>
      {items.map((item) => {
        const { radius, ...place } = places[item.type];
        return (
          <ProgressCircle
            key={item.type}
            style={[styles.circle, place, item.isDimmed && styles.dimmed]}
            value={item.text}
            unit={item.unit}
            icon={item.icon}
            radius={radius}
            strokeWidth={ringWidth}
            color={item.color}
            rate={item.rate}
            space={10}
            onPress={item.isOpen ? () => onOpen(item.type) : null}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { position: 'absolute' },
  dimmed: { opacity: 0.2 },
});

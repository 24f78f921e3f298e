/*
 * Draws one night as a square dial that fits the room it is given. The outer view measures itself
 * through `useSize`, the points become angles in `dialAngles`, and the chart receives both along
 * with the points themselves.
 */
import { StyleSheet, View } from 'react-native';
import type { SleepPoint } from '@/app/store/types/activity';
import { mixin, SleepDayChart } from '@/ui';
import { useSize } from '../useSize';
import { dialAngles } from './dialAngles';

interface SleepDialProps {
  data?: readonly SleepPoint[];
  /** The hours of sleep. */
  show: string;
  onBack: () => void;
}

/** One night on a clock's dial, as large as there is room. */
export function SleepDial({ data = [], show, onBack }: SleepDialProps) {
  const [{ width, height }, onLayout] = useSize();
  // A room of 300 by 200 gives a side of 180. Before the first layout both are 0, so only the
  // empty outer view is rendered, which is what gets measured.
  const side = 0.9 * Math.min(width, height);
  return (
    <View style={styles.room} onLayout={onLayout}>
      {side > 0 && (
        <View style={styles.middle}>
          <SleepDayChart
            {...dialAngles(data)}
            width={side}
            height={side}
            data={data}
            total={show}
            onPress={onBack}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The middle is positioned absolutely, so the chart's size can't stretch the room it is measured
 * from.
 */
const styles = StyleSheet.create({
  room: { flexGrow: 1, minHeight: mixin.zoom(180) },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

/*
 * Shows three figures side by side, all in the same weight unit: the change over a week, the
 * change over a month, and what is left to the goal.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import type { ScaleTrend } from '@/scale/services/records';
import { mixin, themes } from '@/ui';
import { signed } from '../figures';
import { ValueLabel, type ValueLabelProps } from '../ValueLabel';

const SIZE = mixin.zoom(24);

/**
 * A missing change and one of 0 look alike: a plain 0 without a triangle. Otherwise the value
 * keeps its sign, so -0.4 is passed on as it is, with a triangle down.
 */
const change = (value: number | null | undefined): ValueLabelProps =>
  value ? { value, iconName: value > 0 ? 'triangleUp' : 'triangleDown' } : { value: 0 };

/** How the weight has moved in a week and in a month, and what is left to the goal. */
export function TrendRow({ trend, unit }: { trend: ScaleTrend['trend']; unit: string }) {
  // Nothing left, or no trend yet, reaches signed as undefined rather than as 0.
  const cells: ValueLabelProps[] = [
    { title: i18n.t('scaleHomeWeek'), ...change(trend?.week) },
    { title: i18n.t('scaleHomeMonth'), ...change(trend?.month) },
    { title: i18n.t('scaleHomeleft'), value: signed(trend?.left || undefined) },
  ];
  return (
    <View style={styles.row}>
      {cells.map((cell, at) => (
        <View key={at} style={styles.cell}>
          <ValueLabel
            {...cell}
            unit={unit}
            textSize={SIZE}
            iconSize={SIZE}
            iconColor={themes.color.green}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: mixin.zoom(6) },
  cell: { flex: 1 },
});

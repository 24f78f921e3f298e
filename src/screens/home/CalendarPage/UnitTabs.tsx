import { StyleSheet, Text, View } from 'react-native';
import { DATETYPE, type DateType } from '@/app/config/activityTypes';
import { i18n } from '@/i18n/i18n';
import { Touchable } from '@/ui';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';

interface UnitTabsProps {
  chosen: DateType;
  color: string;
  onChoose: (unit: DateType) => void;
}

/** Day, week or month. */
export function UnitTabs({ chosen, color, onChoose }: UnitTabsProps) {
  const units = [
    [DATETYPE.DAY, i18n.t('DAY')],
    [DATETYPE.WEEK, i18n.t('WEEK')],
    [DATETYPE.MONTH, i18n.t('MONTH')],
  ] as const;
  return (
    <View role="tablist" style={styles.tabs}>
      {units.map(([unit, label]) => (
        <Touchable
          key={unit}
          role="tab"
          aria-selected={unit === chosen}
          hitSlop={6}
          style={styles.tab}
          onPress={() => onChoose(unit)}
        >
          <Text style={[styles.label, unit === chosen && { color }]}>{label}</Text>
          <View style={[styles.dot, unit === chosen && { backgroundColor: color }]} />
        </Touchable>
      ))}
    </View>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-evenly', marginVertical: zoom(10) },
  tab: { alignItems: 'center', gap: zoom(4), minWidth: zoom(70) },
  label: { ...mixin.mediumFont(16, themes.color.normalTextColor, 1), lineHeight: zoom(22) },
  dot: { width: zoom(10), height: zoom(10), borderRadius: zoom(5) },
});

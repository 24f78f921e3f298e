import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { Icon, mixin, themes, Touchable } from '@/ui';
import { getHeaderTitle, selectedItemsOfGroup } from '../metrics';
import { scaleColors } from '../scaleColors';
import { ranges, type RangeKey } from './windows';

const { zoom } = mixin;

interface Choice<Value> {
  selected: Value;
  onSelect: (value: Value) => void;
}

export const MetricSelector = memo(function MetricSelector({ selected, onSelect }: Choice<number>) {
  return (
    <View role="tablist" style={styles.groups}>
      {[0, 1, 2, 3].map(selectedItemsOfGroup).map((items, group) => (
        <Touchable
          key={group}
          role="tab"
          aria-selected={group === selected}
          accessibilityLabel={items.map(({ name }) => getHeaderTitle(name)).join(', ')}
          style={[styles.group, { flex: items.length + 0.4 }, group > 0 && styles.divided]}
          onPress={() => onSelect(group)}
        >
          {items.map((item) => (
            <Image
              key={item.name}
              source={group === selected ? item.imageResourceEnable : item.imageResourceDisable}
              contentFit="contain"
              style={styles.icon}
            />
          ))}
        </Touchable>
      ))}
    </View>
  );
});

export const RangeTabs = memo(function RangeTabs({ selected, onSelect }: Choice<RangeKey>) {
  return (
    <View role="tablist" style={styles.ranges}>
      {ranges.map(({ key, title }) => (
        <Touchable
          key={key}
          role="tab"
          aria-selected={key === selected}
          style={[styles.range, key === selected && styles.selectedRange]}
          onPress={() => onSelect(key)}
        >
          <Text style={[styles.rangeTitle, key === selected && styles.selectedTitle]}>{title}</Text>
        </Touchable>
      ))}
    </View>
  );
});

interface WindowRowProps {
  title: string;
  canPressNext: boolean;
  onMove: (isBack: boolean) => void;
}

export const WindowRow = ({ title, canPressNext, onMove }: WindowRowProps) => (
  <View style={styles.window}>
    <Icon
      name="chevron-left"
      size={32}
      color={scaleColors.text}
      accessibilityLabel={i18n.t('previousPage')}
      onPress={() => onMove(true)}
    />
    <Text style={styles.windowTitle}>{title}</Text>
    <Touchable
      role="button"
      accessibilityLabel={i18n.t('nextPage')}
      hitSlop={6}
      onPress={canPressNext ? () => onMove(false) : undefined}
    >
      <Icon
        name="chevron-right"
        size={32}
        color={scaleColors.text}
        style={!canPressNext && styles.faint}
      />
    </Touchable>
  </View>
);

const row = { flexDirection: 'row', marginHorizontal: zoom(10) } as const;
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
const box = {
  ...row,
  borderRadius: 10,
  overflow: 'hidden',
  backgroundColor: themes.color.white,
} as const;

const styles = StyleSheet.create({
  groups: box,
  group: { ...middle, flexDirection: 'row', gap: zoom(6), height: zoom(44) },
  divided: { borderLeftWidth: 1, borderColor: scaleColors.page },
  icon: { width: zoom(32), height: zoom(32) },
  ranges: { ...box, marginTop: zoom(6) },
  range: { ...middle, flex: 1, height: 44 },
  selectedRange: { backgroundColor: '#7e889e' },
  rangeTitle: { ...mixin.mediumFont(14, scaleColors.text), lineHeight: mixin.line(14, 18) },
  selectedTitle: { color: themes.color.white },
  window: { ...row, alignItems: 'center', justifyContent: 'space-between', height: zoom(40) },
  windowTitle: { ...mixin.mediumFont(16, scaleColors.text), lineHeight: mixin.line(16, 20) },
  faint: { opacity: 0.3 },
});

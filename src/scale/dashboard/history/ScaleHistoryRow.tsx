/*
 * Draws one weigh-in of the history list: a calendar badge, the hour, the weight and the fat mass.
 * A press and a swipe to delete are only passed on to the caller, which decides what they do.
 */
import { StyleSheet, View } from 'react-native';
import type { ScaleMeasurementRecord, ScaleUnits } from '@/app/store/types/tarvel';
import { i18n } from '@/i18n/i18n';
import { Icon, mixin, themes, Touchable } from '@/ui';
import { SwipeRow } from '@/ui/swiping/SwipeRow';
import { CalendarBadge } from '../CalendarBadge';
import { cut, monthName, partsWordInText, wallClock, wallDay, weightWord } from '../figures';
import { scaleColors } from '../scaleColors';
import { ValueLabel, type ValueLabelProps } from '../ValueLabel';

/**
 * The list computes its offsets from this height without measuring, so the row's style must keep
 * to it. A row of another height would put scrolling out of step.
 */
export const ROW_HEIGHT = mixin.zoom(60);

interface ScaleHistoryRowProps {
  weighIn: ScaleMeasurementRecord;
  units: ScaleUnits;
  onPress: () => void;
  onDelete: () => void;
}

export function ScaleHistoryRow({ weighIn, units, onPress, onDelete }: ScaleHistoryRowProps) {
  // "2024-03-07" gives month 3 and day 7, without the leading zeros. The badge takes the month's
  // name by an index from 0, hence month - 1.
  const [, month = 0, day] = wallDay(weighIn).split('-').map(Number);
  // A fat of 0 counts as not measured and is passed to cut as undefined.
  const cells: ValueLabelProps[] = [
    { title: i18n.t('Hour'), value: wallClock(weighIn) },
    {
      title: i18n.t('settingsLabel.weight'),
      value: cut(weighIn.weight),
      unit: weightWord(units.weight),
    },
    {
      title: i18n.t('FatMass'),
      value: cut(weighIn.fat || undefined),
      unit: partsWordInText(units),
    },
  ];
  return (
    <SwipeRow onDelete={onDelete}>
      <Touchable testID="weigh-in" style={styles.row} onPress={onPress}>
        <CalendarBadge iconSize={ROW_HEIGHT} month={monthName(month - 1).toUpperCase()} day={day} />
        {cells.map((cell, at) => (
          <View key={at} style={styles.cell}>
            <ValueLabel {...cell} textSize={mixin.fontSize(20)} titleStyle={styles.title} />
          </View>
        ))}
        <Icon name="ioniconForward" size={mixin.zoom(20)} color={themes.color.gray} />
      </Touchable>
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ROW_HEIGHT,
    paddingHorizontal: mixin.zoom(6),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: scaleColors.line,
  },
  cell: { flex: 1 },
  title: { fontSize: mixin.fontSize(12) },
});

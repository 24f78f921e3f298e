/*
 * Draws seven round checkboxes and tells the caller what the choice would be after a press. It
 * keeps no state: a press shows only once the caller passes the new `value` back.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { fromMonday, wholeWeek } from '@/app/utils/dates/weekDays';
import { circleCalc } from '@/app/utils/drawing/circleCalc';
import { i18n } from '@/i18n/i18n';
import { mixin, themes, Touchable } from '@/ui';

interface WeekRepeatSelectorProps {
  /**
   * Never changed here, since both `filter` and the spread make a new array.
   */
  value: readonly number[];
  /** With a new day the days come sorted, Sunday first; after them the pressed one, and whether it is wanted. */
  onChange?: (weekDays: number[], day: number, isWanted: boolean) => void;
  /** Of a chosen day. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The days from Monday to Sunday, of which any may be chosen. */
export function WeekRepeatSelector({
  value,
  onChange,
  color = themes.color.red,
  style,
}: WeekRepeatSelectorProps) {
  return (
    <View style={[styles.row, style]}>
      {wholeWeek.map((day) => {
        const isChosen = value.includes(day);
        // The list as it will be after a press. With 1 and 5 chosen, pressing 3 gives 1, 3, 5, and
        // pressing 5 gives 1. Removing a day keeps the given order and doesn't sort.
        const days = isChosen
          ? value.filter((other) => other !== day)
          : [...value, day].sort((a, b) => a - b);
        // The two texts are indexed differently: `weeks` starts at Monday and needs `fromMonday`,
        // while `weeksPrompt` takes the day's number itself.
        return (
          <Touchable
            key={day}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            accessibilityLabel={i18n.t('weeks')[fromMonday(day)]}
            onPress={() => onChange?.(days, day, !isChosen)}
            style={[styles.day, isChosen && { backgroundColor: color, borderColor: color }]}
          >
            <Text style={[styles.label, isChosen && { color: themes.color.white }]}>
              {i18n.t('weeksPrompt')[day]?.slice(0, 3).toUpperCase()}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: zoom(5) },
  day: {
    ...circleCalc(zoom(44)),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: themes.color.gray,
  },
  label: { ...mixin.mediumFont(12), lineHeight: zoom(16) },
});

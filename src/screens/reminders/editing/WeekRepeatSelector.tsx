/*
 * Shows seven round checkboxes for the days of the week and reports the new selection on each
 * press. It holds no state: the owner passes the chosen days in and must pass the changed list
 * back for a press to show.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { circleCalc } from '@/app/utils/drawing/circleCalc';
import { range } from '@/app/utils/lists/ranges';
import { i18n } from '@/i18n/i18n';
import { mixin, themes, Touchable } from '@/ui';
import { fromMonday, sundayLast } from '../listedReminders';

interface WeekRepeatSelectorProps {
  value: readonly number[];
  /** With a new day the days come sorted, Sunday first. */
  onChange?: (weekDays: number[]) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Day numbers in display order. They stay numbered from Sunday as 0, though Sunday is drawn last.
 */
const week = sundayLast(range(7));

/** The days from Monday to Sunday, of which any may be chosen. */
export function WeekRepeatSelector({ value, onChange, style }: WeekRepeatSelectorProps) {
  return (
    <View style={[styles.row, style]}>
      {week.map((day) => {
        const isChosen = value.includes(day);
        // Builds a new list and leaves `value` untouched, since the owner still holds it. With [1,
        // 5] chosen, pressing day 3 gives [1, 3, 5], and pressing day 1 gives [5].
        const toggle = () =>
          onChange?.(
            isChosen
              ? value.filter((other) => other !== day)
              : [...value, day].sort((a, b) => a - b),
          );
        // The two translated lists start on different days: `weeks` is read through `fromMonday`,
        // `weeksPrompt` by the day number itself. Swapping the indexes would make the spoken name
        // differ from the visible one.
        return (
          <Touchable
            key={day}
            accessibilityRole="checkbox"
            aria-checked={isChosen}
            accessibilityLabel={i18n.t('weeks')[fromMonday(day)]}
            onPress={toggle}
            style={[styles.day, isChosen && styles.chosen]}
          >
            <Text style={[styles.label, isChosen && { color: white }]}>
              {i18n.t('weeksPrompt')[day]?.slice(0, 3).toUpperCase()}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const { zoom } = mixin;
const { gray, red, white } = themes.color;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: zoom(5) },
  day: {
    ...circleCalc(zoom(44)),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: gray,
  },
  chosen: { backgroundColor: red, borderColor: red },
  label: { ...mixin.mediumFont(12), lineHeight: zoom(16) },
});

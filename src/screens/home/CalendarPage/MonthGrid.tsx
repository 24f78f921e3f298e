import { StyleSheet, Text, View } from 'react-native';
import { numberOfDay, sundayBefore } from '@/app/utils/dates/days';
import { i18n } from '@/i18n/i18n';
import { Touchable } from '@/ui';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';

interface MonthGridProps {
  year: number;
  /** From 0. */
  month: number;
  /** The chosen days in a row, "YYYY-MM-DD". */
  marked: readonly string[];
  /** The last day that can be chosen; it is written in the colour. */
  today: string;
  color: string;
  onPress: (day: string) => void;
}

/**
 * The width of a day, in percent. On some phones seven exact sevenths are wider than a line by a rounding, and the last day
 * of each week would begin the next line.
 */
const DAY = 14.285;

const { zoom } = mixin;
const GAP = zoom(2);
const WEEK_HEIGHT = zoom(36) + 2 * GAP;

const weekNumber = (day: string) => sundayBefore(numberOfDay(day)) / 7;

/** How far below the top of its month the week of a day begins. */
export const topOfWeek = (day: string): number =>
  WEEK_HEIGHT * (weekNumber(day) - weekNumber(`${day.slice(0, 8)}01`));

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** What the columns of the grid are. */
export const WeekNames = () => (
  <View style={styles.grid}>
    {i18n.t('weeksPrompt').map((name) => (
      <Text key={name} style={[styles.cell, styles.name]}>
        {name}
      </Text>
    ))}
  </View>
);

/** One month in weeks from Sunday on, with a band through the chosen days. */
export function MonthGrid({ year, month, marked, today, color, onPress }: MonthGridProps) {
  const before = new Date(year, month, 1).getDay();
  const count = new Date(year, month + 1, 0).getDate();
  const days = Array.from(
    { length: count },
    (_, at) => `${year}-${twoDigits(month + 1)}-${twoDigits(at + 1)}`,
  );
  const textColor = (day: string) => {
    if (marked.includes(day)) return themes.color.white;
    if (day === today) return color;
    return day > today ? themes.color.gray : themes.color.normalTextColor;
  };
  return (
    <View style={styles.grid}>
      {before > 0 && <View style={{ width: `${DAY * before}%` }} />}
      {days.map((day, at) => (
        <Touchable
          key={day}
          aria-selected={marked.includes(day)}
          style={[
            styles.cell,
            styles.day,
            marked.includes(day) && { backgroundColor: color },
            marked[0] === day && styles.first,
            marked.at(-1) === day && styles.last,
          ]}
          onPress={day > today ? undefined : () => onPress(day)}
        >
          <Text style={[styles.number, { color: textColor(day) }]}>{at + 1}</Text>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: zoom(15) },
  cell: { width: `${DAY}%` },
  name: { ...mixin.regularFont(12, '#5d626b'), lineHeight: zoom(26), textAlign: 'center' },
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    height: WEEK_HEIGHT - 2 * GAP,
    marginVertical: GAP,
  },
  first: { borderTopLeftRadius: zoom(18), borderBottomLeftRadius: zoom(18) },
  last: { borderTopRightRadius: zoom(18), borderBottomRightRadius: zoom(18) },
  number: { ...mixin.regularFont(16), lineHeight: zoom(20) },
});

import { StyleSheet, Text, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { formStyles } from '@/screens/shared/form';
import { mixin, themes, Touchable } from '@/ui';

/** As the watch numbers the days, from Sunday, in the order in which they are shown. */
export const mondayFirst = [1, 2, 3, 4, 5, 6, 0];

interface WeekDaysProps {
  days: readonly number[];
  /** Hears which day was pressed, and whether it is to be one of them. */
  onChange: (day: number, isWanted: boolean) => void;
}

/** The days on which something repeats. */
export function WeekDays({ days, onChange }: WeekDaysProps) {
  return (
    <View style={styles.block}>
      <Text style={formStyles.label}>{i18n.t('settingsLabel.customRepeat')}</Text>
      <View style={styles.days}>
        {mondayFirst.map((day, place) => {
          const name = i18n.t('weeks')[place] ?? '';
          const isChosen = days.includes(day);
          return (
            <Touchable
              key={day}
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              accessibilityLabel={name}
              onPress={() => onChange(day, !isChosen)}
              style={[styles.day, isChosen && styles.chosen]}
            >
              <Text numberOfLines={1} style={[styles.name, isChosen && { color: white }]}>
                {name.slice(0, 3).toUpperCase()}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

const { zoom } = mixin;
const { white, borderColor } = themes.color;

const styles = StyleSheet.create({
  block: { paddingTop: zoom(12), gap: zoom(12) },
  // Four fit a line.
  days: { flexDirection: 'row', flexWrap: 'wrap', gap: zoom(8) },
  day: {
    width: zoom(46),
    height: zoom(46),
    borderRadius: zoom(23),
    borderWidth: 1,
    borderColor,
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { backgroundColor: borderColor },
  name: { ...mixin.mediumFont(13), lineHeight: zoom(17) },
});

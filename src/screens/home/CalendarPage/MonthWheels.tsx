import { StyleSheet } from 'react-native';
import { generatePureMonthData, generateYearData } from '@/app/utils/dates/carousels';
import { i18n } from '@/i18n/i18n';
import { MultiPicker, NavigationButtons, Picker } from '@/ui';
import { mixin } from '@/ui/theme/mixin';

interface Month {
  year: number;
  /** From 0. */
  month: number;
}

interface MonthWheelsProps extends Month {
  color: string;
  onChange: (month: Month) => void;
  /** With the first day of the month. */
  onConfirm: (day: string) => void;
}

/** The month itself, or the first one where the year doesn't offer it yet. */
const offered = ({ year, month }: Month): Month => ({
  year,
  month: generatePureMonthData(year).some(({ value }) => value === month) ? month : 0,
});

/** Year and month side by side; of this year only the months that have begun. */
export function MonthWheels({ color, onChange, onConfirm, ...given }: MonthWheelsProps) {
  const { year, month } = offered(given);
  const itemStyle = { selectedItemColor: color };
  return (
    <>
      <MultiPicker
        selectedValue={[year, month]}
        onValueChange={([nextYear = year, nextMonth = month]) =>
          onChange(offered({ year: nextYear, month: nextMonth }))
        }
        style={styles.wheels}
      >
        <Picker accessibilityLabel={i18n.t('year')} style={styles.wheel} itemStyle={itemStyle}>
          {generateYearData().map((item) => (
            <Picker.Item key={item.year} label={item.year} value={Number(item.year)} />
          ))}
        </Picker>
        <Picker accessibilityLabel={i18n.t('MONTH')} style={styles.wheel} itemStyle={itemStyle}>
          {generatePureMonthData(year).map((item) => (
            <Picker.Item key={item.value} label={item.month} value={item.value} />
          ))}
        </Picker>
      </MultiPicker>
      <NavigationButtons
        confirm
        style={styles.buttons}
        onOK={() => onConfirm(`${year}-${String(month + 1).padStart(2, '0')}-01`)}
      />
    </>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  // On a small phone they leave the button its room.
  wheels: { flex: 1, maxHeight: zoom(340) },
  buttons: { marginBottom: zoom(10) },
  wheel: { width: zoom(150) },
});

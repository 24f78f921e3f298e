import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { generatePureMonthData, generateYearData } from '@/app/utils/dates/carousels';
import { i18n } from '@/i18n/i18n';
import { MultiPicker, NavigationButtons, Picker } from '@/ui';
import { mixin } from '@/ui/theme/mixin';

interface MonthWheelsProps {
  year: number;
  /** From 0. */
  month: number;
  color: string;
  onConfirm: (year: number, month: number) => void;
}

/** Year and month side by side; of this year only the months that have begun. */
export function MonthWheels({ color, onConfirm, ...start }: MonthWheelsProps) {
  const [chosen, setChosen] = useState([start.year, start.month]);
  const [year = start.year, month = start.month] = chosen;
  const months = generatePureMonthData(year);
  const itemStyle = { selectedItemColor: color };
  const choose = ([nextYear = year, nextMonth = month]: number[]) => {
    const isOffered = generatePureMonthData(nextYear).some(({ value }) => value === nextMonth);
    setChosen([nextYear, isOffered ? nextMonth : 0]);
  };
  return (
    <>
      <MultiPicker selectedValue={chosen} onValueChange={choose} style={styles.wheels}>
        <Picker accessibilityLabel={i18n.t('year')} style={styles.wheel} itemStyle={itemStyle}>
          {generateYearData().map((item) => (
            <Picker.Item key={item.year} label={item.year} value={Number(item.year)} />
          ))}
        </Picker>
        <Picker accessibilityLabel={i18n.t('MONTH')} style={styles.wheel} itemStyle={itemStyle}>
          {months.map((item) => (
            <Picker.Item key={item.value} label={item.month} value={item.value} />
          ))}
        </Picker>
      </MultiPicker>
      <NavigationButtons confirm style={styles.buttons} onOK={() => onConfirm(year, month)} />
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

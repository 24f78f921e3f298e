import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DatePattern } from '@/app/config/dateOrders';
import { clipDate } from '@/app/utils/dates/parts';
import { i18n } from '@/i18n/i18n';
import { MultiPicker } from './MultiPicker';
import { Picker, type PickerItemStyle } from './Picker';
import {
  dateArray,
  daysIn,
  heldDate,
  offeredDate,
  offeredDates,
  type DateArray,
  type HeldDate,
} from './offeredDates';

type Field = keyof HeldDate;

interface DatePickerProps {
  /** Where the wheels start; they hold the date from then on. */
  date?: DateArray;
  dateFormat?: DatePattern;
  minDate?: DateArray;
  maxDate?: DateArray;
  /** The latest date is today. */
  isBirthdayPicker?: boolean;
  /** The text of a month counted from 0. */
  monthFormat?: (month: number) => string;
  /** The new date, and the place of the wheel that was turned. */
  onValueChange?: (date: [string, string, string], wheel: number) => void;
  styles?: {
    multiPickerContainer?: StyleProp<ViewStyle>;
    pickerStyle?: StyleProp<ViewStyle>;
    itemStyle?: StyleProp<PickerItemStyle>;
  };
}

const dayFirst: Field[] = ['day', 'month', 'year'];
const orders: Partial<Record<DatePattern, Field[]>> = {
  [DatePattern.YYMMDD]: ['year', 'month', 'day'],
  [DatePattern.MMDDYY]: ['month', 'day', 'year'],
};

const earliest = ['1', '0', '1900'];
const latest = ['31', '11', '2030'];

/** Day, month and year wheels in the order of the phone, which offer no date outside their bounds. */
export function DatePicker(props: DatePickerProps) {
  const { date, dateFormat, monthFormat, onValueChange, isBirthdayPicker, styles = {} } = props;
  const fields = (dateFormat !== undefined && orders[dateFormat]) || dayFirst;
  const min = heldDate(props.minDate ?? earliest);
  const max = heldDate(isBirthdayPicker ? clipDate() : (props.maxDate ?? latest));

  const [held, setHeld] = useState(() => heldDate(date?.length ? date : clipDate()));
  const shown = offeredDate(held, min, max);
  const offered = offeredDates(shown, min, max);

  // A date that the bounds don't allow is put right, and the caller hears of it like of a turned wheel.
  const told = useRef(held);
  useEffect(() => {
    const moved = (['year', 'month', 'day'] as const).find(
      (field) => told.current[field] !== shown[field],
    );
    if (!moved) return;
    told.current = shown;
    onValueChange?.(dateArray(shown), fields.indexOf(moved));
  });

  const turn = (values: number[], wheel: number) => {
    const turned = { ...shown, [fields[wheel] ?? 'day']: values[wheel] };
    const next = { ...turned, day: Math.min(turned.day, daysIn(turned.year, turned.month)) };
    told.current = next;
    setHeld(next);
    onValueChange?.(dateArray(next), wheel);
  };

  const labels: Record<Field, string> = {
    day: i18n.t('DAY'),
    month: i18n.t('MONTH'),
    year: i18n.t('year'),
  };
  const text = (field: Field, value: number) =>
    field === 'month' ? (monthFormat?.(value) ?? i18n.t('months')[value] ?? '') : String(value);

  return (
    <MultiPicker
      selectedValue={fields.map((field) => shown[field])}
      onValueChange={turn}
      style={styles.multiPickerContainer}
    >
      {fields.map((field) => {
        const [first, last] = offered[field];
        return (
          <Picker
            key={field}
            accessibilityLabel={labels[field]}
            style={styles.pickerStyle ?? { flex: 1 }}
            itemStyle={styles.itemStyle}
          >
            {Array.from({ length: last - first + 1 }, (_, i) => (
              <Picker.Item key={i} label={text(field, first + i)} value={first + i} />
            ))}
          </Picker>
        );
      })}
    </MultiPicker>
  );
}

import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { DateValue } from '@/app/utils/dates/reading';
import { convertDate } from './convertDate';
import { DatePickerType } from './DatePickerType';
import { NativeDateStrip, type NativeDateStripHandle } from './NativeDateStrip';

export interface DateStripHandle {
  /** Scrolls to the date, which becomes the chosen one and is reported like one that was picked. */
  setSelectedDate: (date: string) => void;
  /** The date as this strip reports it; without a type, only kept within the range. */
  convertDate: (date: DateValue, type?: DatePickerType) => string;
}

interface DateStripProps {
  ref?: Ref<DateStripHandle>;
  /** Dates are texts, "YYYY-MM-DD". */
  startDate?: string;
  endDate?: string;
  selectedDate?: string;
  type?: DatePickerType;
  numberOfItems?: number;
  selectedColor?: string;
  noSelectedColor?: string;
  /** Its width, height, `fontSize` and `fontFamily` are those of the strip and its items. */
  style?: StyleProp<TextStyle>;
  rectStyle?: ViewStyle;
  onChange?: (date: string) => void;
  /** The chosen item was pressed. */
  onItemSnap?: (date: string) => void;
  onScrolled?: (date: string) => void;
}

const numeric = (value: unknown) => (typeof value === 'number' ? value : undefined);

/** The row of days, weeks or months by which a page chooses what it shows. */
export function DateStrip({ ref, ...props }: DateStripProps) {
  const { type = DatePickerType.DAY, onChange, onItemSnap, onScrolled } = props;
  const range = [props.startDate ?? '2016-04-01', props.endDate ?? '2019-04-04'] as const;
  const strip = useRef<NativeDateStripHandle>(null);
  const told = useRef({ date: '', type });

  useImperativeHandle(ref, () => ({
    setSelectedDate: (date) => strip.current?.setSelectedDate(date),
    convertDate: (date, unit) => convertDate(date, unit, range),
  }));

  const {
    fontSize = 20,
    fontFamily,
    width,
    height,
    ...style
  } = StyleSheet.flatten(props.style) ?? {};
  return (
    <NativeDateStrip
      ref={strip}
      dateRange={range}
      selectedDate={props.selectedDate ?? '2019-04-04'}
      type={type}
      numberOfItems={props.numberOfItems ?? 7}
      selectedColor={props.selectedColor ?? '#ff8080'}
      noSelectedColor={props.noSelectedColor ?? '#000000'}
      textStyle={{ size: fontSize, family: fontFamily }}
      rectSize={{ width: numeric(width), height: numeric(height) }}
      rectStyle={props.rectStyle ?? {}}
      style={[{ width, height }, style]}
      onDateChanged={({ date }) => {
        const next = convertDate(date, type, range);
        // The first day of a week may be the day shown before: it is news all the same.
        if (told.current.date === next && told.current.type === type) return;
        told.current = { date: next, type };
        onChange?.(next);
      }}
      onItemSnap={({ date }) => {
        if (date === told.current.date) onItemSnap?.(convertDate(date, type, range));
      }}
      onScrolled={({ date }) => onScrolled?.(convertDate(date, type, range))}
    />
  );
}

import { useEffect, useEffectEvent, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { DateValue } from '@/app/utils/dates/reading';
import { i18n } from '@/i18n/i18n';
import { SnapList, type SnapListHandle } from '../snapList/SnapList';
import { screenStyles } from '../theme/screenStyles';
import { convertDate } from './convertDate';
import { DatePickerType } from './DatePickerType';
import { StripItem } from './StripItem';
import { stripItems } from './stripItems';

export interface DateStripHandle {
  /** Scrolls to the date, also from the way to another one, and reports it like one that was picked. */
  setSelectedDate: (date: string) => void;
  /** The date as this strip reports it; without a type, only kept within the range. */
  convertDate: (date: DateValue, type?: DatePickerType) => string;
}

interface DateStripProps {
  ref?: Ref<DateStripHandle>;
  /** Dates are texts, "YYYY-MM-DD". */
  startDate?: string;
  endDate?: string;
  /** The page holds it: it follows what the strip reports. */
  selectedDate?: string;
  type?: DatePickerType;
  numberOfItems?: number;
  selectedColor?: string;
  noSelectedColor?: string;
  /** Its width, height, `fontSize` and `fontFamily` are those of the strip and its items. */
  style?: StyleProp<TextStyle>;
  /** Drawn behind the chosen item. */
  rectStyle?: ViewStyle;
  /** Another item became the chosen one, by hand or by the page, or the strip was first shown. */
  onChange?: (date: string) => void;
  /** The chosen item was pressed. */
  onItemSnap?: (date: string) => void;
  /** An item passes the middle or begins there. */
  onScrolled?: (date: string) => void;
}

const spoken = (date: string, type: DatePickerType) => {
  const day = new Date(`${date}T00:00`);
  const month = `${i18n.t('monthLong')[day.getMonth()]} ${day.getFullYear()}`;
  if (type === DatePickerType.MONTH) return month;
  const text = `${day.getDate()} ${month}`;
  return type === DatePickerType.DAY ? `${i18n.t('weekLong')[day.getDay()]} ${text}` : text;
};

/** The row of days, weeks or months by which a page chooses what it shows. */
export function DateStrip({ ref, ...props }: DateStripProps) {
  const { type = DatePickerType.DAY, selectedDate = '2019-04-04' } = props;
  const { selectedColor = '#ff8080', noSelectedColor = '#000000' } = props;
  const range = [props.startDate ?? '2016-04-01', props.endDate ?? '2019-04-04'] as const;
  const items = stripItems(type, range);
  const index = items.indexOf(selectedDate);
  const date = items.dateAt(index);

  const list = useRef<SnapListHandle>(null);
  useImperativeHandle(ref, () => ({
    setSelectedDate: (day) => list.current?.snapTo(items.indexOf(day)),
    convertDate: (day, unit) => convertDate(day, unit, range),
  }));

  const told = useRef('');
  const tell = (news: string) => {
    // The first day of a week may be the day shown before: it is news all the same.
    const period = `${type} ${news}`;
    if (told.current === period) return;
    told.current = period;
    props.onChange?.(news);
  };
  const tellShown = useEffectEvent(() => tell(date));
  useEffect(() => tellShown(), [date, type]);

  const {
    fontSize = 20,
    fontFamily,
    width = screenStyles.width,
    height = 60,
    ...style
  } = StyleSheet.flatten(props.style) ?? {};
  const length = typeof width === 'number' ? width : screenStyles.width;
  const itemSize = length / (props.numberOfItems ?? 7);
  const labels = {
    [DatePickerType.DAY]: i18n.t('DAY'),
    [DatePickerType.WEEK]: i18n.t('WEEK'),
    [DatePickerType.MONTH]: i18n.t('MONTH'),
  };
  return (
    <View style={[{ width, height }, style]}>
      {props.rectStyle && <View style={[styles.rect, { width: itemSize }, props.rectStyle]} />}
      <SnapList
        key={type}
        ref={list}
        horizontal
        count={items.count}
        index={index}
        itemSize={itemSize}
        length={length}
        label={labels[type]}
        valueText={(at) => spoken(items.dateAt(at), type)}
        renderItem={(at, isChosen) => (
          <StripItem
            date={items.dateAt(at)}
            type={type}
            chosen={isChosen}
            color={isChosen ? selectedColor : noSelectedColor}
            text={{ size: fontSize, family: fontFamily }}
            width={itemSize}
          />
        )}
        onChoose={(at) => tell(items.dateAt(at))}
        onPass={(at) => props.onScrolled?.(items.dateAt(at))}
        onPressChosen={(at) => props.onItemSnap?.(items.dateAt(at))}
        style={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  rect: { position: 'absolute', alignSelf: 'center', height: '100%' },
  list: { flex: 1 },
});

/*
 * Shows a row of days, weeks or months in a SnapList and keeps the chosen date in its own state. A
 * new selectedDate prop, the ref's setSelectedDate and the list's onChoose all set that state; the
 * date derived from it then goes out through one effect to onDateChanged. Presses on the chosen
 * item and passing items are reported directly, without touching the state.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useState, type Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { SnapList } from '../snapList/SnapList';
import { screenStyles } from '../theme/screenStyles';
import { DatePickerType } from './DatePickerType';
import { StripItem, type StripTextStyle } from './StripItem';
import { stripItems } from './stripItems';

interface DateEvent {
  date: string;
}

interface NativeDateStripProps {
  ref?: Ref<NativeDateStripHandle>;
  /**
   * A strip of weeks can begin before the first of these dates: from 2016-04-01, its first item is
   * 2016-03-27.
   */
  dateRange: readonly [string, string];
  selectedDate: string;
  type: DatePickerType;
  numberOfItems: number;
  selectedColor: string;
  noSelectedColor: string;
  textStyle: StripTextStyle;
  rectSize: { width?: number; height?: number };
  /** Drawn behind the chosen item. */
  rectStyle: ViewStyle;
  style?: StyleProp<ViewStyle>;
  /** Another item became the chosen one, by hand or by command, or the strip was first shown. */
  onDateChanged: (event: DateEvent) => void;
  /** The chosen item was pressed. */
  onItemSnap: (event: DateEvent) => void;
  onScrolled: (event: DateEvent) => void;
}

export interface NativeDateStripHandle {
  setSelectedDate: (date: string) => void;
}

const spoken = (date: string, type: DatePickerType) => {
  // With a time but no zone the text is read as local midnight. The bare date would be read as
  // UTC, and west of it getDate would give the day before.
  const day = new Date(`${date}T00:00`);
  const month = `${i18n.t('monthLong')[day.getMonth()]} ${day.getFullYear()}`;
  if (type === DatePickerType.MONTH) return month;
  const text = `${day.getDate()} ${month}`;
  return type === DatePickerType.DAY ? `${i18n.t('weekLong')[day.getDay()]} ${text}` : text;
};

/** The strip itself: its dates in a row, the chosen one in the middle. */
export function NativeDateStrip({ ref, ...props }: NativeDateStripProps) {
  const { type, textStyle, rectStyle, rectSize } = props;
  const items = stripItems(type, props.dateRange);
  const width = rectSize.width ?? screenStyles.width;
  // The width is that of the whole row: 350 with 7 items makes each 50 wide.
  const itemSize = width / props.numberOfItems;

  // The prop as last seen, kept apart from the choice so that only a change of the prop overrides
  // what was picked by hand.
  const [given, setGiven] = useState(props.selectedDate);
  const [chosen, setChosen] = useState(props.selectedDate);
  // Setting state while rendering makes React render again before the old choice is shown.
  // Updating given is what ends the repetition.
  if (given !== props.selectedDate) {
    setGiven(props.selectedDate);
    setChosen(props.selectedDate);
  }
  // This changes the choice but not given, so a later change of the prop still takes over.
  useImperativeHandle(ref, () => ({ setSelectedDate: setChosen }), []);

  const index = items.indexOf(chosen);
  // The first day of the period that holds the chosen date: in a strip of months, 2025-05-11
  // becomes 2025-05-01.
  const date = items.dateAt(index);
  const report = useEffectEvent(() => props.onDateChanged({ date }));
  // Runs on mount and whenever the period changes; another day in the same week leaves date as it
  // is and reports nothing. The type counts too, as a week may begin on the day shown before. A
  // new onDateChanged alone does not run it again.
  useEffect(() => report(), [date, type]);

  const labels = {
    [DatePickerType.DAY]: i18n.t('DAY'),
    [DatePickerType.WEEK]: i18n.t('WEEK'),
    [DatePickerType.MONTH]: i18n.t('MONTH'),
  };
  return (
    <View style={[{ height: 60 }, props.style]}>
      <View
        style={[
          { position: 'absolute', alignSelf: 'center', width: itemSize, height: '100%' },
          rectStyle,
        ]}
      />
      <SnapList
        key={type}
        horizontal
        count={items.count}
        index={index}
        itemSize={itemSize}
        length={width}
        label={labels[type]}
        valueText={(at) => spoken(items.dateAt(at), type)}
        renderItem={(at, isChosen) => (
          <StripItem
            date={items.dateAt(at)}
            type={type}
            chosen={isChosen}
            color={isChosen ? props.selectedColor : props.noSelectedColor}
            text={textStyle}
            width={itemSize}
          />
        )}
        onChoose={(at) => setChosen(items.dateAt(at))}
        onPass={(at) => props.onScrolled({ date: items.dateAt(at) })}
        onPressChosen={(at) => props.onItemSnap({ date: items.dateAt(at) })}
        style={{ flex: 1 }}
      />
    </View>
  );
}

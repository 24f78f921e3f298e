import { useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { DATETYPE, type DateType } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { Period } from '@/app/store/types/activity';
import type { AppDispatch } from '@/app/store/types/RootState';
import { dateStringWithFormat } from '@/app/utils/dates/writing';
import { i18n } from '@/i18n/i18n';
import { DatePickerType, DateStrip, Touchable } from '@/ui';
import { useAppearing } from '@/ui/overlays/useAppearing';
import { mixin } from '@/ui/theme/mixin';
import { screenStyles } from '@/ui/theme/screenStyles';
import { themes } from '@/ui/theme/themes';
import { heights } from '../header/heights';
import { isFarBack } from './isFarBack';
import { periodOf } from './periodOf';

export interface PeriodCarouselProps {
  /** The period to begin with. Days are texts, "YYYY-MM-DD". */
  dateType?: DateType;
  selectedDate?: string;
  startDate?: string;
  endDate?: string;
  /** Another value of it is shown at once, in the unit to begin with. */
  current?: string;
  activeColor?: string;
  needToday?: boolean;
  numberOfItems?: number;
  /** Called for the first period as well. */
  onChange?: (period: Period, dateType: DateType) => void;
}

const units = {
  [DATETYPE.DAY]: DatePickerType.DAY,
  [DATETYPE.WEEK]: DatePickerType.WEEK,
  [DATETYPE.MONTH]: DatePickerType.MONTH,
};

const today = () => dateStringWithFormat(new Date(), DATE_FORMAT_DAY);

/** The strip by which a page chooses its day, week or month, with the ways to the calendar and back to today. */
export function PeriodCarousel({
  dateType = DATETYPE.DAY,
  startDate = '2016-04-01',
  current,
  activeColor = themes.color.red,
  needToday = true,
  numberOfItems = 7,
  onChange,
  ...props
}: PeriodCarouselProps) {
  const dispatch = useDispatch<AppDispatch>();
  const endDate = props.endDate ?? today();
  const [chosen, setChosen] = useState({ day: props.selectedDate ?? current ?? today(), dateType });
  const [followed, setFollowed] = useState(current);
  const [passing, setPassing] = useState(chosen.day);

  const select = (day: string, unit: DateType) => {
    const within = day < startDate ? startDate : day > endDate ? endDate : day;
    setChosen({ day: within, dateType: unit });
    setPassing(within);
  };
  if (current !== undefined && current !== followed) {
    setFollowed(current);
    select(current, dateType);
  }

  const openCalendar = (day: string) => {
    const onPress = ([first]: Period, unit: DateType) =>
      select(dateStringWithFormat(first, DATE_FORMAT_DAY), unit);
    const period = periodOf(day, chosen.dateType);
    const params = { color: activeColor, period, dateType: chosen.dateType, onPress };
    dispatch(navigateAction('Calendar', { params }));
  };

  return (
    <View>
      <DateStrip
        type={units[chosen.dateType]}
        startDate={startDate}
        endDate={endDate}
        selectedDate={chosen.day}
        numberOfItems={numberOfItems}
        selectedColor={activeColor}
        style={styles.strip}
        onChange={(day) => {
          setChosen({ ...chosen, day });
          onChange?.(periodOf(day, chosen.dateType), chosen.dateType);
        }}
        onItemSnap={openCalendar}
        onScrolled={setPassing}
      />
      <TodayButton
        shown={needToday && isFarBack(passing, chosen.dateType, numberOfItems)}
        width={(2 * screenStyles.width) / numberOfItems}
        onPress={() => select(today(), DATETYPE.DAY)}
      />
    </View>
  );
}

interface TodayButtonProps {
  shown: boolean;
  /** Of the place that it takes at the strip's end. */
  width: number;
  onPress: () => void;
}

function TodayButton({ shown, width, onPress }: TodayButtonProps) {
  const { value, drawn } = useAppearing(shown);
  if (!drawn) return null;
  const label = i18n.t('TODAY');
  return (
    <Animated.View style={[styles.place, { width, opacity: value }]}>
      <Touchable accessibilityLabel={label} style={styles.button} onPress={onPress}>
        <Text
          numberOfLines={1}
          style={[mixin.boldFont(label.length > 5 ? 6 : 10, themes.color.white), styles.label]}
        >
          {label}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: {
    width: screenStyles.width,
    height: heights.strip,
    fontSize: 20,
    fontFamily: themes.fontFamily.Bold,
    backgroundColor: 'transparent',
  },
  // It hides the dates under the button whole, in place of cutting through them.
  place: {
    position: 'absolute',
    top: 2,
    bottom: 2,
    right: 0,
    justifyContent: 'center',
    alignItems: 'flex-end',
    paddingRight: mixin.zoom(20),
    backgroundColor: themes.color.pageBackgroundColor,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: themes.color.red,
  },
  label: { lineHeight: mixin.zoom(14) },
});

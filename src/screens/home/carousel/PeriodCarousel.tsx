import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { DATETYPE, type DateType } from '@/app/config/activityTypes';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { Period } from '@/app/store/types/activity';
import type { AppDispatch, StoreOperation } from '@/app/store/types/RootState';
import { useToday } from '@/app/store/useToday';
import { daysAfter } from '@/app/utils/dates/days';
import { loadActivity } from '@/sync/home/loadActivity';
import { DatePickerType, DateStrip } from '@/ui';
import { TodayButton } from '@/ui/carousels/TodayButton';
import type { DateStripHandle } from '@/ui/dateStrip/DateStrip';
import { stripItems } from '@/ui/dateStrip/stripItems';
import { mixin } from '@/ui/theme/mixin';
import { screenStyles } from '@/ui/theme/screenStyles';
import { themes } from '@/ui/theme/themes';
import { heights } from '../header/heights';

export interface PeriodCarouselProps {
  /** Brings what is chosen to the page: the first period, too. */
  load: (period: Period, dateType: DateType) => StoreOperation<Promise<void>>;
  /** The period to begin with. Days are texts, "YYYY-MM-DD". */
  dateType?: DateType;
  selectedDate?: string;
  startDate?: string;
  activeColor?: string;
  needToday?: boolean;
  numberOfItems?: number;
}

const { DAY, WEEK, MONTH } = DATETYPE;
const units = {
  [DAY]: DatePickerType.DAY,
  [WEEK]: DatePickerType.WEEK,
  [MONTH]: DatePickerType.MONTH,
};

const periodOf = (day: string, dateType: DateType): Period =>
  dateType === WEEK ? [day, daysAfter(day, 6)] : [day];

/** The strip by which a page chooses its day, week or month, with the ways to the calendar and back to today. */
export function PeriodCarousel({
  load,
  dateType = DAY,
  selectedDate,
  startDate,
  activeColor = themes.color.red,
  needToday = true,
  numberOfItems = 7,
}: PeriodCarouselProps) {
  const dispatch = useDispatch<AppDispatch>();
  const today = useToday();
  const strip = useRef<DateStripHandle>(null);
  const [chosen, setChosen] = useState({ day: selectedDate ?? today, dateType });
  const unit = units[chosen.dateType];
  // A new day is shown at once.
  const [followed, setFollowed] = useState(today);
  if (today !== followed) {
    setFollowed(today);
    setChosen({ day: today, dateType });
  }

  const openCalendar = (day: string) => {
    const onPress = ([first = day]: Period, type: DateType) =>
      setChosen({ day: strip.current?.convertDate(first) ?? first, dateType: type });
    const period = periodOf(day, chosen.dateType);
    const params = { color: activeColor, period, dateType: chosen.dateType, onPress };
    dispatch(navigateAction('Calendar', { params }));
  };
  const goBack = () => {
    // The strip may still be on its way from today to another day.
    if (chosen.dateType === DAY) strip.current?.setSelectedDate(today);
    else setChosen({ day: today, dateType: DAY });
  };
  const [isFar, setIsFar] = useState(false);
  /** Today has left the strip when more than half of the items lie between. */
  const follow = (middle: string) =>
    setIsFar(stripItems(unit, [middle, today]).count > Math.floor(numberOfItems / 2) + 1);

  return (
    <View>
      <DateStrip
        ref={strip}
        type={unit}
        startDate={startDate}
        endDate={today}
        selectedDate={chosen.day}
        numberOfItems={numberOfItems}
        selectedColor={activeColor}
        style={styles.strip}
        onChange={(day) => {
          setChosen({ ...chosen, day });
          void dispatch(load(periodOf(day, chosen.dateType), chosen.dateType));
        }}
        onItemSnap={openCalendar}
        onScrolled={follow}
      />
      <TodayButton
        shown={needToday && isFar}
        size={50}
        style={[styles.wayBack, { width: (2 * screenStyles.width) / numberOfItems }]}
        onPress={goBack}
      />
    </View>
  );
}

/** Chooses the period of the home screen. */
export const HomeCarousel = () => <PeriodCarousel load={loadActivity} />;

const styles = StyleSheet.create({
  strip: {
    width: screenStyles.width,
    height: heights.strip,
    fontSize: 20,
    fontFamily: themes.fontFamily.Bold,
    backgroundColor: 'transparent',
  },
  // It hides the dates under the button whole, in place of cutting through them.
  wayBack: {
    top: 2,
    bottom: 2,
    alignItems: 'flex-end',
    paddingRight: mixin.zoom(20),
    backgroundColor: themes.color.pageBackgroundColor,
  },
});

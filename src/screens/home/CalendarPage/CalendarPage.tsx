import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DATETYPE, type DateType } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import type { Period } from '@/app/store/types/activity';
import { dateStringWithFormat } from '@/app/utils/dates/writing';
import { throttle } from '@/app/utils/wrappers/throttle';
import { PureMonthCarousel, PureYearCarousel, SafeAreaView } from '@/ui';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';
import { AvatarDeviceStatus } from '../AvatarDeviceStatus';
import { HomeHeader } from '../HomeHeader';
import { daysOfWeek } from './daysOfWeek';
import { MonthGrid } from './MonthGrid';
import { MonthWheels } from './MonthWheels';
import { UnitTabs } from './UnitTabs';

export interface CalendarParams {
  color: string;
  dateType: DateType;
  period: Period;
  /** Called with what was chosen. */
  onPress: (period: Period, dateType: DateType) => void;
}

/** The new marks are seen for so long before the page closes. */
const MARKED_FOR = 500;

/** These days of a month are in sight in the least room. */
const FIRST_DAYS = 8;

const keyOf = (date: Period[number]) => dateStringWithFormat(date, DATE_FORMAT_DAY);
const noonOf = (day: string) => new Date(`${day}T12:00`);

/** Chooses the day, week or month that a page shows. */
export function CalendarPage() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ Calendar: CalendarParams }>>();
  const { color, period, onPress } = params;
  const first = keyOf(period[0] ?? new Date());
  const [unit, setUnit] = useState(params.dateType);
  const [shown, setShown] = useState({
    year: noonOf(first).getFullYear(),
    month: noonOf(first).getMonth(),
  });
  const [marked, setMarked] = useState(() => ({
    [DATETYPE.DAY]: params.dateType === DATETYPE.DAY ? [first] : [],
    [DATETYPE.WEEK]: params.dateType === DATETYPE.WEEK ? daysOfWeek(first) : [],
  }));

  // On a small phone the later weeks lie below the edge.
  const scroll = useRef<ScrollView>(null);
  const showChosen = () => {
    if (noonOf(first).getDate() > FIRST_DAYS) scroll.current?.scrollToEnd({ animated: false });
  };

  const close = (chosen: Period, dateType: DateType) => {
    // Whoever has left meanwhile chose nothing.
    if (!navigation.isFocused()) return;
    onPress(chosen, dateType);
    navigation.goBack();
  };
  const [closeSoon] = useState(() =>
    throttle((days: string[], dateType: DateType) => {
      setTimeout(() => close(days.map(noonOf), dateType), MARKED_FOR);
    }, 1000),
  );
  const choose = (day: string) => {
    if (unit === DATETYPE.MONTH || (unit === DATETYPE.WEEK && marked[unit].includes(day))) return;
    const days = unit === DATETYPE.DAY ? [day] : daysOfWeek(day);
    setMarked({ ...marked, [unit]: days });
    closeSoon(days, unit);
  };

  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={styles.page}>
      <HomeHeader />
      <AvatarDeviceStatus />
      <UnitTabs chosen={unit} color={color} onChoose={setUnit} />
      {unit === DATETYPE.MONTH ? (
        <MonthWheels
          {...shown}
          color={color}
          onConfirm={(year, month) => close([new Date(year, month, 1, 12)], unit)}
        />
      ) : (
        <ScrollView ref={scroll} contentContainerStyle={styles.content} onLayout={showChosen}>
          <PureYearCarousel
            defaultValue={shown.year}
            color={color}
            onChange={({ year }) => setShown({ ...shown, year: Number(year) })}
          />
          <PureMonthCarousel
            defaultValue={shown.month}
            color={color}
            onChange={({ value }) => setShown({ ...shown, month: value })}
          />
          <MonthGrid
            {...shown}
            marked={marked[unit]}
            today={keyOf(new Date())}
            color={color}
            onPress={choose}
          />
        </ScrollView>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themes.color.pageBackgroundColor },
  content: { paddingBottom: mixin.zoom(6) },
});

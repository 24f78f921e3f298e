/*
 * Lets the user choose a day, a week or a month and hands the choice to the callback in the
 * route's parameters. Days and weeks are pressed in a month grid, marked at once and sent after a
 * short delay; a month is confirmed on wheels and sent directly. Both ways end in close, which
 * reports the choice and goes back. The month in sight is kept apart from the chosen one, so
 * browsing changes nothing for the caller.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DATETYPE, type DateType } from '@/app/config/activityTypes';
import type { Period } from '@/app/store/types/activity';
import { useToday } from '@/app/store/useToday';
import { weekOf } from '@/app/utils/dates/days';
import { PureMonthCarousel, PureYearCarousel, SafeAreaView } from '@/ui';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';
import { AvatarDeviceStatus } from '../AvatarDeviceStatus';
import { HomeHeader } from '../HomeHeader';
import { MonthGrid, topOfWeek, WeekNames } from './MonthGrid';
import { MonthWheels } from './MonthWheels';
import { UnitTabs } from './UnitTabs';

export interface CalendarParams {
  color: string;
  dateType: DateType;
  /**
   * Only its first entry is used here; an empty period counts as today.
   */
  period: Period;
  /** Called with what was chosen. */
  onPress: (period: Period, dateType: DateType) => void;
}

const { DAY, WEEK, MONTH } = DATETYPE;

/** The new marks are seen for so long before the page closes. */
const MARKED_FOR = 500;

/** Chooses the day, week or month that a page shows. */
export function CalendarPage() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<{ Calendar: CalendarParams }>>();
  const { color, period, onPress } = params;
  const today = useToday();
  const [first = today] = period;
  const [unit, setUnit] = useState(params.dateType);
  // Months count from 0: "2026-03-15" gives year 2026 and month 2.
  const chosen = { year: Number(first.slice(0, 4)), month: Number(first.slice(5, 7)) - 1 };
  // Shared by the wheels and the carousels, so the month in sight survives a change of unit.
  const [shown, setShown] = useState(chosen);
  // Marks are kept per unit, and at first just the unit the page was opened with has some. MONTH
  // stays empty, since the grid isn't drawn for it.
  const [marked, setMarked] = useState({
    [DAY]: unit === DAY ? [first] : [],
    [WEEK]: unit === WEEK ? weekOf(first) : [],
    [MONTH]: [],
  });

  // On a small phone not all weeks are in sight: the month of the chosen day begins with its week, any other at the top.
  const scroll = useRef<ScrollView>(null);
  // Called from the scroll view's layout, when there is something to scroll. The view is keyed by
  // year and month, so another month mounts a new one that starts at the top.
  const showChosen = () => {
    if (shown.year === chosen.year && shown.month === chosen.month)
      scroll.current?.scrollTo({ y: topOfWeek(first), animated: false });
  };

  const close = (days: Period) => {
    // Whoever has left meanwhile chose nothing.
    if (!navigation.isFocused()) return;
    // Reported before going back, while this page is still in front.
    onPress(days, unit);
    navigation.goBack();
  };
  const [pressed, setPressed] = useState<Period>();
  // Reads the unit and callback of the latest render when the timer fires, without making them
  // reasons to restart it.
  const closeWithPressed = useEffectEvent(() => pressed && close(pressed));
  useEffect(() => {
    if (!pressed) return;
    // A later press counts in place of this one.
    const timer = setTimeout(() => closeWithPressed(), MARKED_FOR);
    // Also runs on unmount and when the unit changes, so a choice still waiting is dropped.
    return () => clearTimeout(timer);
  }, [pressed]);
  const press = (day: string) => {
    // A press within the marked week does nothing and leaves a running timer alone. A marked day
    // can be pressed again, which closes the page with the same day.
    if (unit === WEEK && marked[unit].includes(day)) return;
    const days = unit === DAY ? [day] : weekOf(day);
    setMarked({ ...marked, [unit]: days });
    // A new array even for the same day, so the effect runs again and the delay starts over.
    setPressed(days);
  };
  const turnTo = (next: DateType) => {
    // Without this the timer would send the days of the old unit together with the new one.
    setPressed(undefined);
    setUnit(next);
  };

  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={styles.page}>
      <HomeHeader />
      <AvatarDeviceStatus />
      <UnitTabs chosen={unit} color={color} onChoose={turnTo} />
      {unit === MONTH ? (
        <MonthWheels
          {...shown}
          color={color}
          onChange={setShown}
          onConfirm={(month) => close([month])}
        />
      ) : (
        <>
          <PureYearCarousel
            // It offers the years up to that of its first drawing.
            key={today.slice(0, 4)}
            defaultValue={shown.year}
            color={color}
            onChange={({ year }) => setShown({ ...shown, year: Number(year) })}
          />
          <PureMonthCarousel
            defaultValue={shown.month}
            color={color}
            onChange={({ value }) => setShown({ ...shown, month: value })}
          />
          <WeekNames />
          <ScrollView
            key={`${shown.year} ${shown.month}`}
            ref={scroll}
            contentContainerStyle={styles.content}
            onLayout={showChosen}
          >
            <MonthGrid
              {...shown}
              marked={marked[unit]}
              today={today}
              color={color}
              onPress={press}
            />
          </ScrollView>
        </>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themes.color.pageBackgroundColor },
  content: { paddingBottom: mixin.zoom(6) },
});

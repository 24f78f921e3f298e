/*
 * Shows months as slides of name and year, starting at the month that holds the first date of
 * `defaultValue`. The button for today is kept in view by default, though the caller's properties
 * come later and can change that. A press on the chosen slide hands back that item's one date in a
 * list.
 */
import { useMemo, useRef } from 'react';
import { generateMonthData, type MonthItem } from '@/app/utils/dates/carousels';
import { i18n } from '@/i18n/i18n';
import type { SnapListHandle } from '../snapList/SnapList';
import { BaseCarousel } from './BaseCarousel';
import type { PeriodCarouselProps } from './DayCarousel';
import { SlideText } from './SlideText';
import { usePeriodSnaps } from './usePeriodSnaps';

/** Every month since the app's first. */
export function MonthCarousel({
  current,
  defaultValue = [],
  onPress,
  ...rest
}: PeriodCarouselProps<MonthItem>) {
  const items = useMemo(() => generateMonthData(current), [current]);
  const list = useRef<SnapListHandle>(null);
  const [month] = defaultValue;
  // The unit makes any day of the month match: 15 March finds the item for March of that year.
  const find = () => items.findIndex(({ value }) => value.isSame(month, 'month'));
  // The caller's `onToday` serves both here and for the button.
  usePeriodSnaps(list, { current, defaultValue, find, count: items.length, goToday: rest.onToday });
  return (
    <BaseCarousel
      needToday
      alwaysDisplayToday
      {...rest}
      ref={list}
      label={i18n.t('MONTH')}
      items={items}
      start={find()}
      textOf={({ month: name, year }) => `${name} ${year}`}
      slide={({ month: name, year }, color) => (
        <>
          <SlideText size={25} color={color}>
            {name}
          </SlideText>
          <SlideText size={10} color={color}>
            {year}
          </SlideText>
        </>
      )}
      onPress={({ value }) => onPress?.([value])}
    />
  );
}

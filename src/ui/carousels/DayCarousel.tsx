/*
 * Shows days as slides of number, month and weekday. The items run up to `current`; the day
 * matching `defaultValue` is where `BaseCarousel` starts, and `usePeriodSnaps` gets the list's
 * handle together with the means to find that day again. The way to today is this component's own:
 * it is set after the caller's properties and replaces any `onToday` among them.
 */
import { useMemo, useRef } from 'react';
import { generateDayData, type DayItem } from '@/app/utils/dates/carousels';
import type { DateValue } from '@/app/utils/dates/reading';
import { i18n } from '@/i18n/i18n';
import type { SnapListHandle } from '../snapList/SnapList';
import { BaseCarousel, type CarouselProps } from './BaseCarousel';
import { SlideText } from './SlideText';
import { usePeriodSnaps } from './usePeriodSnaps';

export interface PeriodCarouselProps<Item> extends CarouselProps<Item> {
  /** The last date offered: today, unless said otherwise. */
  current?: DateValue;
  /** The period to show as chosen. */
  defaultValue?: readonly DateValue[];
  /** The chosen slide was pressed. */
  onPress?: (period: DateValue[]) => void;
}

/** Every day since the app's first, with the way back to today. */
export function DayCarousel({
  current,
  defaultValue = [],
  onPress,
  ...rest
}: PeriodCarouselProps<DayItem>) {
  // Made again only when `current` changes; a new object for the same date counts as a change.
  const items = useMemo(() => generateDayData(current), [current]);
  const list = useRef<SnapListHandle>(null);
  const goToday = () => list.current?.snapTo(items.length - 1);
  const [day] = defaultValue;
  // Matches to the millisecond and gives -1 when no day fits, which `BaseCarousel` turns into the
  // last slide.
  const find = () => items.findIndex(({ value }) => value.isSame(day));
  usePeriodSnaps(list, { current, defaultValue, find, count: items.length, goToday });
  return (
    <BaseCarousel
      needToday
      {...rest}
      onToday={goToday}
      ref={list}
      label={i18n.t('DAY')}
      items={items}
      start={find()}
      textOf={({ day: number, month, week }) => `${week} ${number} ${month}`}
      slide={({ day: number, month, week }, color) => (
        <>
          <SlideText size={27} color={color}>
            {number}
          </SlideText>
          <SlideText size={10} color={color}>
            {month}
          </SlideText>
          <SlideText size={9} color={color}>{`(${week})`}</SlideText>
        </>
      )}
      onPress={({ value }) => onPress?.([value])}
    />
  );
}

/*
 * Lets one choose a week from a strip and hands its first and last day to onPress. The weeks are
 * derived from current, and the period in defaultValue decides which slide is the start. After
 * that usePeriodSnaps moves the list through its ref when the period or the last date changes.
 */
import { useMemo, useRef } from 'react';
import { View } from 'react-native';
import { generateWeekData, type WeekItem } from '@/app/utils/dates/carousels';
import { i18n } from '@/i18n/i18n';
import type { SnapListHandle } from '../snapList/SnapList';
import { BaseCarousel } from './BaseCarousel';
import type { PeriodCarouselProps } from './DayCarousel';
import { SlideText } from './SlideText';
import { usePeriodSnaps } from './usePeriodSnaps';

/**
 * Numbers without an entry, such as 4 and 5, get 'th' where the slide is drawn.
 */
const endings: Record<number, string> = { 1: 'st', 2: 'nd', 3: 'rd' };

/** Every week since the app's first day, by its number in its month. */
export function WeekCarousel({
  current,
  defaultValue = [],
  onPress,
  ...rest
}: PeriodCarouselProps<WeekItem>) {
  // Built anew when current is another value by identity, so a caller that makes a new date object
  // on each render also makes a new list each time.
  const items = useMemo(() => generateWeekData(current), [current]);
  const list = useRef<SnapListHandle>(null);
  // Both ends must match to the millisecond, since isSame gets no unit. A period that is no whole
  // week of the list gives -1, which usePeriodSnaps turns into the last slide.
  const find = () =>
    items.findIndex(
      ({ startTime, endTime }) =>
        startTime.isSame(defaultValue[0]) && endTime.isSame(defaultValue.at(-1)),
    );
  // Nothing happens on mount: the hook acts on a later change, and calls onToday half a second
  // after current becomes another moment.
  usePeriodSnaps(list, { current, defaultValue, find, count: items.length, goToday: rest.onToday });
  const week = i18n.t('WEEK');
  return (
    <BaseCarousel
      needToday
      alwaysDisplayToday
      {...rest}
      ref={list}
      label={week}
      items={items}
      start={find()}
      textOf={({ index, month }) => `${week} ${index} ${month}`}
      slide={({ index, month }, color) => (
        <>
          <View style={{ flexDirection: 'row', alignItems: 'baseline' }}>
            <SlideText size={27} color={color}>
              {String(index)}
            </SlideText>
            <SlideText size={10} color={color}>
              {endings[index] ?? 'th'}
            </SlideText>
          </View>
          <SlideText size={10} color={color}>
            {week}
          </SlideText>
          <SlideText size={9} color={color}>{`(${month})`}</SlideText>
        </>
      )}
      onPress={({ startTime, endTime }) => onPress?.([startTime, endTime])}
    />
  );
}

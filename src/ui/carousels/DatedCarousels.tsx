/*
 * Builds day, week and month carousels from one generic component and three `Kind` records that
 * say how to make, match, describe and draw the items. `DatedCarousel` makes the items up to
 * `current`, finds the one matching `defaultValue` and starts `BaseCarousel` there. The base reads
 * its start once, so later changes go through the list's handle: another period snaps at once,
 * another last date after a pause.
 */
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useMemo, useRef, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import {
  generateDayData,
  generateMonthData,
  generateWeekData,
  type DayItem,
  type MonthItem,
  type WeekItem,
} from '@/app/utils/dates/carousels';
import type { DateValue } from '@/app/utils/dates/reading';
import { i18n } from '@/i18n/i18n';
import type { SnapListHandle } from '../snapList/SnapList';
import { fittingSize } from '../theme/fittingSize';
import { mixin } from '../theme/mixin';
import { BaseCarousel, type CarouselProps } from './BaseCarousel';

interface DatedCarouselProps<Item> extends CarouselProps<Item> {
  /** The last date offered: today, unless said otherwise. */
  current?: DateValue;
  /** The period to show as chosen. */
  defaultValue?: readonly DateValue[];
  /** The chosen slide was pressed. */
  onPress?: (period: DateValue[]) => void;
}

/**
 * What tells one sort of period from another. The records are module constants, so `itemsUntil`
 * stays the same function and the memo in `DatedCarousel` is not upset by it.
 */
interface Kind<Item> {
  label: 'DAY' | 'WEEK' | 'MONTH';
  itemsUntil: (end?: DateValue) => Item[];
  isOf: (item: Item, period: readonly DateValue[]) => boolean;
  periodOf: (item: Item) => DateValue[];
  textOf: (item: Item) => string;
  slide: (item: Item, color: string) => ReactNode;
}

/**
 * Milliseconds between a new last date and the move to today.
 */
const PAUSE = 500;

/** Follows the page: it snaps to another period, and a new last date leads to today. */
function DatedCarousel<Item>(props: DatedCarouselProps<Item> & { kind: Kind<Item> }) {
  const { kind, current, defaultValue = [], onPress, ...rest } = props;
  const { itemsUntil, isOf } = kind;
  const items = useMemo(() => itemsUntil(current), [itemsUntil, current]);
  const list = useRef<SnapListHandle>(null);
  // It is -1 when no item matches; both the start and the later snaps then fall back to the last
  // slide.
  const place = items.findIndex((item) => isOf(item, defaultValue));
  const last = items.length - 1;
  // The caller's own way to today comes first. `DayCarousel` passes undefined here, so days snap
  // this list themselves.
  const goToday = props.onToday ?? (() => list.current?.snapTo(last));

  // Dates are compared as numbers, so a new object for the same moment does not set off a move.
  const end = current === undefined ? undefined : dayjs(current).valueOf();
  // Joined into one string, so that a period of one or two dates can be a single dependency.
  const period = defaultValue.map((date) => dayjs(date).valueOf()).join();
  // Holds what was last acted on. It starts with the first values, so nothing moves when the
  // carousel appears.
  const before = useRef({ end, period });
  // An effect event sees the latest `place` and `last` without making them dependencies; otherwise
  // a longer list alone would run the effect.
  const snap = useEffectEvent(() => list.current?.snapTo(place < 0 ? last : place));
  useEffect(() => {
    if (before.current.period === period) return;
    before.current.period = period;
    snap();
  }, [period]);
  const follow = useEffectEvent(() => goToday());
  useEffect(() => {
    if (before.current.end === end) return;
    before.current.end = end;
    const timer = setTimeout(() => follow(), PAUSE);
    // A second new date within the pause, or leaving the page, cancels the waiting move, so a
    // quick run of changes ends in one.
    return () => clearTimeout(timer);
  }, [end]);

  return (
    <BaseCarousel
      needToday
      {...rest}
      onToday={goToday}
      ref={list}
      label={i18n.t(kind.label)}
      items={items}
      start={place}
      textOf={kind.textOf}
      slide={kind.slide}
      onPress={(item) => onPress?.(kind.periodOf(item))}
    />
  );
}

/** Unscaled room for a line. */
const ROOM = 50;

const line = (text: string, size: number, color: string) => (
  <Text numberOfLines={1} style={mixin.boldFont(fittingSize(text, size, ROOM), color)}>
    {text}
  </Text>
);

const days: Kind<DayItem> = {
  label: 'DAY',
  itemsUntil: generateDayData,
  // Without a unit, `isSame` compares to the millisecond: the date has to carry the same time of
  // day as the item.
  isOf: ({ value }, [day]) => value.isSame(day),
  periodOf: ({ value }) => [value],
  textOf: ({ day, month, week }) => `${week} ${day} ${month}`,
  slide: ({ day, month, week }, color) => (
    <>
      {line(day, 27, color)}
      {line(month, 10, color)}
      {line(`(${week})`, 9, color)}
    </>
  ),
};

/**
 * Other numbers get "th". That suits the small numbers of weeks in a month; 21 would come out as
 * "21th".
 */
const endings: Record<number, string> = { 1: 'st', 2: 'nd', 3: 'rd' };

const weeks: Kind<WeekItem> = {
  label: 'WEEK',
  itemsUntil: generateWeekData,
  // Both ends have to match exactly, so a period of one date finds no week unless the week starts
  // and ends at that moment.
  isOf: ({ startTime, endTime }, period) =>
    startTime.isSame(period[0]) && endTime.isSame(period.at(-1)),
  periodOf: ({ startTime, endTime }) => [startTime, endTime],
  textOf: ({ index, month }) => `${i18n.t('WEEK')} ${index} ${month}`,
  slide: ({ index, month }, color) => (
    <>
      <View style={{ flexDirection: 'row', alignItems: 'baseline' }}>
        {line(String(index), 27, color)}
        {line(endings[index] ?? 'th', 10, color)}
      </View>
      {line(i18n.t('WEEK'), 10, color)}
      {line(`(${month})`, 9, color)}
    </>
  ),
};

const months: Kind<MonthItem> = {
  label: 'MONTH',
  itemsUntil: generateMonthData,
  // Any moment within the month matches. With an empty period dayjs takes the present, so this
  // month's item is found.
  isOf: ({ value }, [month]) => value.isSame(month, 'month'),
  periodOf: ({ value }) => [value],
  textOf: ({ month, year }) => `${month} ${year}`,
  slide: ({ month, year }, color) => (
    <>
      {line(month, 25, color)}
      {line(year, 10, color)}
    </>
  ),
};

/** Every day since the app's first, with the way back to today. */
export const DayCarousel = (props: DatedCarouselProps<DayItem>) => (
  <DatedCarousel {...props} onToday={undefined} kind={days} />
);

/** Every week since the app's first day, by its number in its month. */
export const WeekCarousel = (props: DatedCarouselProps<WeekItem>) => (
  <DatedCarousel alwaysDisplayToday {...props} kind={weeks} />
);

/** Every month since the app's first. */
export const MonthCarousel = (props: DatedCarouselProps<MonthItem>) => (
  <DatedCarousel alwaysDisplayToday {...props} kind={months} />
);

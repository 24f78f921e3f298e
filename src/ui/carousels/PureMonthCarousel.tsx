/*
 * Fills PlainCarousel with month names, matching defaultValue against each item's value rather
 * than its name.
 */
import { useState } from 'react';
import { generatePureMonthData, type PureMonthItem } from '@/app/utils/dates/carousels';
import { i18n } from '@/i18n/i18n';
import { PlainCarousel, type PlainCarouselProps } from './PlainCarousel';

/** The twelve months, whatever the year. */
export function PureMonthCarousel(props: PlainCarouselProps<PureMonthItem>) {
  // Kept in state so that the array stays the same one across renders, and its names stay as they
  // were on mount.
  const [items] = useState(() => generatePureMonthData());
  return (
    <PlainCarousel
      {...props}
      label={i18n.t('MONTH')}
      items={items}
      textOf={({ month }) => month}
      numberOf={({ value }) => value}
    />
  );
}

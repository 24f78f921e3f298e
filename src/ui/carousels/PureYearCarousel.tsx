/*
 * Fills PlainCarousel with years, whose text is turned into a number to be matched against
 * defaultValue.
 */
import { useState } from 'react';
import { generateYearData, type YearItem } from '@/app/utils/dates/carousels';
import { i18n } from '@/i18n/i18n';
import { PlainCarousel, type PlainCarouselProps } from './PlainCarousel';

/** The years since the app's first. */
export function PureYearCarousel(props: PlainCarouselProps<YearItem>) {
  // React runs the generator on mount, not on each render, so the list keeps its identity and its
  // last year.
  const [items] = useState(generateYearData);
  return (
    <PlainCarousel
      {...props}
      label={i18n.t('year')}
      items={items}
      textOf={({ year }) => year}
      numberOf={({ year }) => Number(year)}
    />
  );
}

import { loadSummary } from '@/sync/summary/loadSummary';
import { BoundCarousel } from './BoundCarousel';
import type { PeriodCarouselProps } from './PeriodCarousel';

/** Chooses the period of a detail page. */
export const SummaryCarousel = (props: PeriodCarouselProps) => (
  <BoundCarousel {...props} load={loadSummary} />
);

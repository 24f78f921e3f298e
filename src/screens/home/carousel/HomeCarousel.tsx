import { loadActivity } from '@/sync/home/loadActivity';
import { BoundCarousel } from './BoundCarousel';
import type { PeriodCarouselProps } from './PeriodCarousel';

/** Chooses the period of the home screen. */
export const HomeCarousel = (props: PeriodCarouselProps) => (
  <BoundCarousel {...props} load={loadActivity} />
);

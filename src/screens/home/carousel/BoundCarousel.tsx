import { useDispatch, useSelector } from 'react-redux';
import type { DateType } from '@/app/config/activityTypes';
import { DATE_FORMAT_DAY } from '@/app/config/dateFormats';
import type { Period } from '@/app/store/types/activity';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';
import { dateStringWithFormat } from '@/app/utils/dates/writing';
import { PeriodCarousel, type PeriodCarouselProps } from './PeriodCarousel';

interface BoundCarouselProps extends PeriodCarouselProps {
  load: (period: Period, dateType: DateType) => StoreOperation<Promise<void>>;
}

/** Ends on the day in use and moves to each new one. What is chosen gets loaded. */
export function BoundCarousel({ load, ...props }: BoundCarouselProps) {
  const dispatch = useDispatch<AppDispatch>();
  const today = useSelector(({ cache }: RootState) =>
    dateStringWithFormat(cache.cacheDate, DATE_FORMAT_DAY),
  );
  return (
    <PeriodCarousel
      {...props}
      current={today}
      endDate={today}
      onChange={(period, dateType) => void dispatch(load(period, dateType))}
    />
  );
}

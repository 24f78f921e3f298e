import type { ScaleMeasurementRecord, ScaleMonthStatistics } from '@/app/store/types/tarvel';

/** The weigh-in with that id in the first of the months. */
export const weighInIn = (
  months: readonly ScaleMonthStatistics[] | undefined,
  id: string,
): ScaleMeasurementRecord | undefined =>
  months?.[0]?.data.flatMap((day) => day.measurements).findLast((one) => one.id === id);

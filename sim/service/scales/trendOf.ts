/*
 * Compares the weight on a day with earlier weigh-ins and with the goal. The weigh-ins must come
 * oldest first, since each lookup takes the last one that isn't too late. Differences are taken in
 * kg and converted at the end.
 */
import dayjs from 'dayjs';
import type { ScaleUnits } from '@/app/store/types/tarvel';
import type { ScaleTrend } from '@/scale/services/records';
import { dayOf, inUnit, rounded, type WeighIn } from './WeighIn';

export interface Goal {
  kg: number;
  /** In ms. */
  setAt: number;
}

/** How the weight has moved up to the day. Whose goal is older than their first weigh-in starts from that one. */
export function trendOf(
  weighIns: WeighIn[],
  goal: Goal | undefined,
  day: string,
  unit: ScaleUnits['weight'],
): ScaleTrend {
  const upTo = (last: string) => weighIns.findLast((one) => dayOf(one) <= last);
  const last = upTo(day);
  if (!last) return {};
  const change = (period: 'week' | 'month' | 'year') => {
    const then = upTo(dayjs(day).subtract(1, period).format('YYYY-MM-DD'));
    // Stays undefined when nothing was weighed that long ago.
    return then && inUnit(last.weight - then.weight, unit);
  };
  const changes = { week: change('week'), month: change('month'), year: change('year') };
  if (!goal) return { trend: changes };

  const start = weighIns.findLast((one) => Date.parse(one.datetime) <= goal.setAt) ?? weighIns[0]!;
  // Keeps its sign, so gaining works too: from 50 towards 55, 52 gives -2 / -5, or 40 percent.
  const way = rounded(start.weight - goal.kg);
  return {
    initial: { weight: inUnit(start.weight, unit), datetime: start.datetime },
    trend: {
      ...changes,
      left: inUnit(goal.kg - last.weight, unit),
      progress: way === 0 ? 0 : rounded(((start.weight - last.weight) / way) * 100),
    },
  };
}

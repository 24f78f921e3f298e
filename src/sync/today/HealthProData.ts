import type { DayTotals } from '@/device/needs';

const none = (): DayTotals => ({ CAL: 0, DURATION: 0, STEPS: 0, DISTANCE: 0 });

let current = none();
/** Which watch told the totals: each counts the day for itself. */
const toldBy = new WeakMap<DayTotals, string>();
const thresholds = new Map<string, DayTotals>();

const watchOf = (totals: DayTotals) => toldBy.get(totals) ?? '';

/** Today's totals as the watch last told them, and those of that watch that the health platforms last took. */
export const HealthProData = {
  setData(totals: DayTotals, watch = ''): DayTotals {
    current = { ...totals };
    toldBy.set(current, watch);
    return current;
  },
  getData: (): DayTotals => current,
  setThreshold(totals: DayTotals): DayTotals {
    thresholds.set(watchOf(totals), totals);
    return totals;
  },
  getThreshold: (): DayTotals => thresholds.get(watchOf(current)) ?? none(),
  clear(): void {
    current = none();
    thresholds.clear();
  },
};

import type { DayTotals } from '@/device/needs';

const none = (): DayTotals => ({ CAL: 0, DURATION: 0, STEPS: 0, DISTANCE: 0 });

let current = none();
let threshold = none();

/** Today's totals as the watch last told them, and those that the health platforms last took. */
export const HealthProData = {
  setData: (totals: DayTotals): DayTotals => (current = { ...totals }),
  getData: (): DayTotals => current,
  setThreshold: (totals: DayTotals): DayTotals => (threshold = totals),
  getThreshold: (): DayTotals => threshold,
  clear(): void {
    current = none();
    threshold = none();
  },
};

/*
 * Sums up in memory how long calls took, one entry for each operation name. Durations are folded
 * into the figures and not kept one by one. Successes and failures have separate figures under a
 * common total.
 */
import { Logger } from '@/app/log/Logger';

/** Milliseconds. */
interface Costs {
  count: number;
  avgCost: number;
  minCost: number;
  maxCost: number;
}

interface Entry {
  success: Costs;
  fail: Costs;
  totalCount: number;
}

const logger = new Logger('LogDecorator');
const entries = new Map<string, Entry>();
const none = (): Costs => ({ count: 0, avgCost: 0, minCost: 0, maxCost: 0 });

/** How long the calls of each operation took since the last disconnection. */
export const Statistic = {
  addItem(name: string, success: boolean, cost: number): void {
    const entry = entries.get(name) ?? { success: none(), fail: none(), totalCount: 0 };
    const side = success ? entry.success : entry.fail;
    // The first cost replaces the initial 0, which would otherwise stay the minimum for good.
    side.minCost = side.count ? Math.min(side.minCost, cost) : cost;
    side.maxCost = Math.max(side.maxCost, cost);
    // Needs the count from before this call: 40, then 20, gives (40 * 1 + 20) / 2 = 30.
    side.avgCost = (side.avgCost * side.count + cost) / (side.count + 1);
    side.count += 1;
    entry.totalCount += 1;
    entries.set(name, entry);
  },

  print: (): void => logger.log('Statistic', Statistic.mapToArray(entries)),

  clear: (): void => entries.clear(),

  mapToArray: (map: ReadonlyMap<string, Entry> = entries) =>
    [...map].map(([func, stat]) => ({ func, stat })),
};

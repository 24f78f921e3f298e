/*
 * Runs a decorated method on fake timers and compares the lines it logs and the statistics it
 * leaves. Logger's log method is replaced by one that collects its arguments, and the log of calls
 * is switched on just for the tests.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Logger } from '@/app/log/Logger';
import { log } from './log';
import { Statistic } from './Statistic';

class Watch {
  displayName() {
    return 'IWatch';
  }

  @log
  read(cost: number, fails = false) {
    return new Promise((resolve, reject) =>
      setTimeout(() => (fails ? reject(new Error('no answer')) : resolve(7)), cost),
    );
  }
}

const lines: unknown[][] = [];
beforeEach(() => {
  // Date is faked too, so a cost is exactly the delay that was asked for.
  vi.useFakeTimers();
  vi.spyOn(Logger.prototype, 'log').mockImplementation((...line) => void lines.push(line));
  Logger.enableLog('LogDecorator', true);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  Logger.enableLog('LogDecorator', false);
  // The figures outlive a test: the 12000 of the first would otherwise count in the second.
  Statistic.clear();
  lines.length = 0;
});

it('tells of each call, warns once of a slow one and leaves its answer alone', async () => {
  const answer = new Watch().read(12_000);
  await vi.runAllTimersAsync();
  expect(await answer).toBe(7);
  // The number is left open, since the counter runs on from test to test.
  const label = expect.stringMatching(/^\[\d+\]IWatch\.read$/);
  expect(lines).toEqual([
    [label, [12_000], 'called'],
    [label, 'may timeout cost: 5000'],
    [label, 'success result:', 7, 'cost: 12000'],
  ]);
});

it('keeps apart what answers and failures cost', async () => {
  const watch = new Watch();
  for (const [cost, fails] of [[80, true], [40], [20]] as [number, boolean?][]) {
    // The catch is attached before time moves on, so the rejection never goes unhandled.
    const call = watch.read(cost, fails).catch((error: Error) => error.message);
    await vi.runAllTimersAsync();
    expect(await call).toBe(fails ? 'no answer' : 7);
  }
  Statistic.print();
  const stat = {
    success: { count: 2, avgCost: 30, minCost: 20, maxCost: 40 },
    fail: { count: 1, avgCost: 80, minCost: 80, maxCost: 80 },
    totalCount: 3,
  };
  expect(lines.at(-1)).toEqual(['Statistic', [{ func: 'IWatch.read', stat }]]);
});

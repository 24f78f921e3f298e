import { expect, test, vi } from 'vitest';
import { thePhone } from '../../../sim/testing/phone';
import { replaceGlobalTimers } from './replaceGlobalTimers';
import { TimerUtils } from './TimerUtils';

test("clearing a timer that was set before the phone's took over ends none of those", async () => {
  const own = { setTimeout, setInterval, clearTimeout, clearInterval };
  const stop = TimerUtils.start();
  const run = vi.fn();
  replaceGlobalTimers();
  setTimeout(run, 1);
  // The runtime counts its timers from 1.
  clearTimeout(1);
  Object.assign(globalThis, own);
  await vi.waitFor(() => expect(run).toHaveBeenCalled());
  stop();
});

test('a timer that the phone refuses still runs', async () => {
  Object.assign(thePhone().module('TimerUtilsModule'), {
    setTimeout: () => Promise.reject(new Error('No room for more timers')),
  });
  await new Promise<void>((resolve) => TimerUtils.setTimeout(resolve, 1));
});

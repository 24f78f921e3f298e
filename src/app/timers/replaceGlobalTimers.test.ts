import { expect, test, vi } from 'vitest';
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

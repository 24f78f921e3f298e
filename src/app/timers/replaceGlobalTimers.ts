import { hasNativeModule } from '@/platform/native';
import { TimerUtils } from './TimerUtils';

type Run = () => void;

/** Makes every timer of the app one of the phone's, if it has such. Arguments beyond the delay are dropped. */
export function replaceGlobalTimers(): void {
  if (!hasNativeModule('TimerUtilsModule')) return;
  const timers = {
    setTimeout: (run: Run, ms = 0) => TimerUtils.setTimeout(run, ms),
    setInterval: (run: Run, ms = 0) => TimerUtils.setInterval(run, ms),
    clearTimeout: (id?: number | null) => {
      if (id) TimerUtils.clearTimeout(id);
    },
    clearInterval: (id?: number | null) => {
      if (id) TimerUtils.clearInterval(id);
    },
  };
  Object.assign(globalThis, timers);
}

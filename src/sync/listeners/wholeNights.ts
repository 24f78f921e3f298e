import { SleepState } from '@/app/config/SleepState';
import type { SleepData } from '@/device/contract/activity';

const { START, END } = SleepState;
const APART = 500;

/** A start or an end at the same time as what comes before it moves half a second on. */
function apart(states: readonly SleepData[]): SleepData[] {
  const moved: SleepData[] = [];
  for (const sleep of states) {
    const isBorder = sleep.state === START || sleep.state === END;
    const date =
      isBorder && sleep.date === moved.at(-1)?.date
        ? new Date(Date.parse(sleep.date) + APART).toISOString()
        : sleep.date;
    moved.push({ ...sleep, date });
  }
  return moved;
}

/**
 * The nights among the states, each from its start to its end. A start means that a new night has begun, also when the
 * end of the one before is missing: that one is given up.
 */
export function wholeNights(states: readonly SleepData[]): SleepData[][] {
  const nights: SleepData[][] = [];
  let night: SleepData[] = [];
  for (const sleep of apart(states)) {
    if (sleep.state === START) {
      night = [sleep];
      continue;
    }
    const [start] = night;
    if (!start || sleep.date === start.date) continue;
    night.push(sleep);
    if (sleep.state !== END) continue;
    nights.push(night);
    night = [];
  }
  return nights;
}

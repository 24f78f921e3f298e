import type { SleepData } from '@/device/contract/activity';
import { SleepState } from '@/app/config/SleepState';
import { chance } from './chance';
import { dayNumber, dayOf, MINUTE, onDay } from './days';

const { START, END, LIGHT_SLEEP, DEEP_SLEEP, AWAKE } = SleepState;
const stages = [LIGHT_SLEEP, DEEP_SLEEP, LIGHT_SLEEP, DEEP_SLEEP, LIGHT_SLEEP, AWAKE];

/**
 * The night that ends on the day, from its start to its end. Every so often the watch lay beside the bed, or somebody
 * slept half the day.
 */
export function nightBefore(wearer: string, day: Date): SleepData[] {
  if (dayNumber(day) % 13 === 5) return [];
  const luck = (what: string) => chance(wearer, what, dayOf(day));
  const isLong = dayNumber(day) % 17 === 3;
  const end = onDay(
    day,
    isLong ? 9 * 60 + 40 : 6 * 60 + 20 + Math.round(70 * luck('up')),
  ).getTime();
  const start = onDay(day, isLong ? -4 * 60 : -85 + Math.round(80 * luck('down'))).getTime();

  const night: SleepData[] = [{ state: START, date: new Date(start).toISOString() }];
  let moment = start + 8 * MINUTE;
  for (let i = 0; moment < end; i += 1) {
    const state = stages[i % stages.length] ?? LIGHT_SLEEP;
    night.push({ state, date: new Date(moment).toISOString() });
    const length = state === AWAKE ? 6 : 20 + Math.round(35 * luck(`stage ${i}`));
    moment += length * MINUTE;
  }
  return [...night, { state: END, date: new Date(end).toISOString() }];
}

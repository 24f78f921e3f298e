import { DATE_FORMAT_STD } from '@/app/config/dateFormats';
import type { SleepPoint } from '@/app/store/types/activity';
import { SLEEP_COLOR, SLEEP_TYPE, type SleepName } from '../constants/sleepStages';

/** A state of sleep and when it began: local time with its offset. */
export interface ServiceState {
  datetime: string;
  value: SleepName;
}

const HOUR = 3_600_000;
const SECONDS = DATE_FORMAT_STD.length;

/**
 * What the clock beside the bed showed, in ms. The charts are clocks: in the nights of the year when it is changed, a
 * stage is as long on them as its hands moved.
 */
const clockOf = ({ datetime }: ServiceState) => Date.parse(`${datetime.slice(0, SECONDS)}Z`);

/** The states as a chart of so many hours shows them. */
export const sleepPoints = (states: readonly ServiceState[], hours: number): SleepPoint[] =>
  states.map((state, key) => {
    const { datetime, value } = state;
    const time = datetime.slice(0, SECONDS);
    const lasts = clockOf(states[key + 1] ?? state) - clockOf(state);
    const percent = Math.round((100 * lasts) / (hours * HOUR));
    const color = SLEEP_COLOR[value.toUpperCase() as SleepName];
    return { time, datetime: time, type: value, value, percent, color, key };
  });

/** The night as far as a dial can show it: what lasts longer ends there. */
export function endedAfter(
  states: readonly ServiceState[],
  hours: number,
): readonly ServiceState[] {
  const [first] = states;
  const limit = first ? clockOf(first) + hours * HOUR : Infinity;
  const beyond = states.findIndex((state) => clockOf(state) > limit);
  if (beyond < 0) return states;
  const datetime = new Date(limit).toISOString().slice(0, SECONDS);
  return [...states.slice(0, beyond), { datetime, value: SLEEP_TYPE.END }];
}

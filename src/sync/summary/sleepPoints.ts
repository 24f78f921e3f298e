import { DATE_FORMAT_STD } from '@/app/config/dateFormats';
import type { SleepPoint } from '@/app/store/types/activity';
import { SLEEP_COLOR, SLEEP_TYPE, type SleepName } from '../constants/sleepStages';

/** A state of sleep and when it began: local time with its offset. */
export interface ServiceState {
  datetime: string;
  value: SleepName;
}

const HOUR = 3_600_000;

/** The states as a chart of so many hours shows them. */
export const sleepPoints = (states: readonly ServiceState[], hours: number): SleepPoint[] =>
  states.map(({ datetime, value }, key) => {
    const time = datetime.slice(0, DATE_FORMAT_STD.length);
    // From the offsets too: in the nights of the year when the clocks change, wall times lie.
    const lasts = Date.parse(states[key + 1]?.datetime ?? datetime) - Date.parse(datetime);
    const percent = Math.round((100 * lasts) / (hours * HOUR));
    const color = SLEEP_COLOR[value.toUpperCase() as SleepName];
    return { time, datetime: time, type: value, value, percent, color, key };
  });

/** The night as far as a dial can show it: what lasts longer ends there, by the clock of the place where it was slept. */
export function endedAfter(states: readonly ServiceState[], hours: number): ServiceState[] {
  const limit = Date.parse(states[0]?.datetime ?? '') + hours * HOUR;
  const within = states.filter(({ datetime }) => Date.parse(datetime) <= limit);
  const beyond = states[within.length]?.datetime;
  if (!beyond) return within;
  const seconds = DATE_FORMAT_STD.length;
  const wallTime = Date.parse(`${beyond.slice(0, seconds)}Z`) - (Date.parse(beyond) - limit);
  const datetime = new Date(wallTime).toISOString().slice(0, seconds) + beyond.slice(seconds);
  return [...within, { datetime, value: SLEEP_TYPE.END }];
}

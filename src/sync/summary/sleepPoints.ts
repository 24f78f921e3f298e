import dayjs from 'dayjs';
import { DATE_FORMAT_STD, DATE_FORMAT_STDZ } from '@/app/config/dateFormats';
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

/** The night as far as a dial can show it: what lasts longer ends there. */
export function endedAfter(states: readonly ServiceState[], hours: number): ServiceState[] {
  const limit = dayjs(states[0]?.datetime).add(hours, 'hour');
  const within = states.filter(({ datetime }) => !dayjs(datetime).isAfter(limit));
  return within.length < states.length
    ? [...within, { datetime: limit.format(DATE_FORMAT_STDZ), value: SLEEP_TYPE.END }]
    : within;
}

import type { HeartRateData, RealStep, SleepData, StepData } from '@/device/contract/activity';
import type { PersonalInfo } from '@/device/contract/clock';
import type { BodyTemperatureData } from '@/device/contract/measuring';
import { HeartRateType } from '@/app/config/watchAnswers';
import { bodyTemperatureAt } from './wearer/bodyTemperatureAt';
import { DAY, HOUR, hourOf, MINUTE, onDay } from './wearer/days';
import { heartRateAt } from './wearer/heartRateAt';
import { nightBefore } from './wearer/nightBefore';
import { stepsInHour } from './wearer/stepsInHour';
import type { Workout } from './wearer/workoutRecord';

/** What a watch measures, by the name of each history. */
export interface Histories {
  steps: StepData;
  sleep: SleepData;
  heartRate: HeartRateData;
  bodyTemperature: BodyTemperatureData;
}

export type Kind = keyof Histories;

/** All that a watch counted. Moments are in ms, on the watch's clock. */
export interface Counted {
  /** Whose days they are: the same wearer has the same ones each time. */
  wearer: string;
  /** Since when the watch is worn day and night. One that isn't worn counts only what it is made to. */
  wornSince: number | null;
  walks: { at: number; step: number }[];
  /** Measured besides, and handed over next. */
  more: { [Each in Exclude<Kind, 'steps'>]: Histories[Each][] };
  workouts: Workout[];
  /** Up to when each history was handed over. */
  until: Record<Kind, number>;
}

export const nothingCounted = (wearer: string, now: number): Counted => ({
  wearer,
  wornSince: null,
  walks: [],
  more: { sleep: [], heartRate: [], bodyTemperature: [] },
  workouts: [],
  until: { steps: now, sleep: now, heartRate: now, bodyTemperature: now },
});

export const walked = (step: number): RealStep => ({
  step,
  distance: Math.round(step * 0.72),
  calorie: step * 42,
  duration: Math.round(step * 0.55),
});

/** The way and the effort of somebody of that height, in cm, and weight, in kg. */
export function neededBy(
  { height, weight }: Pick<PersonalInfo, 'height' | 'weight'>,
  step: number,
) {
  const distance = 0.0045 * height * step;
  return { distance: Math.round(distance), calorie: Math.round(1.036 * weight * distance) };
}

function stepsBetween({ wearer, wornSince, walks }: Counted, from: number, to: number): number {
  const hour = hourOf(new Date(from));
  const inHour = stepsInHour(wearer, hour);
  const upTo = (moment: number) => Math.floor((inHour * (moment - hour.getTime())) / HOUR);
  const begin = Math.max(from, wornSince ?? to);
  const daily = begin < to ? upTo(to) - upTo(begin) : 0;
  const besides = walks.filter(({ at }) => at > from && at <= to);
  return besides.reduce((sum, { step }) => sum + step, daily);
}

/** Now, or a moment later when the last walk was in this very one. */
const present = ({ walks }: Counted, now: number): number => Math.max(now, walks.at(-1)?.at ?? now);

export function addWalk(counted: Counted, step: number, now: number): void {
  counted.walks.push({ at: Math.max(present(counted, now), counted.until.steps + 1), step });
}

/** The time from one moment to another in pieces that begin with each hour. */
function inHours(from: number, to: number): [from: number, to: number][] {
  const pieces: [number, number][] = [];
  for (let start = from; start < to;) {
    const end = Math.min(hourOf(new Date(start)).getTime() + HOUR, to);
    pieces.push([start, end]);
    start = end;
  }
  return pieces;
}

/** Moments that are so far apart, from after one to another. */
function every(ms: number, from: number, to: number): Date[] {
  const first = (Math.floor(from / ms) + 1) * ms;
  const count = Math.max(0, Math.floor((to - first) / ms) + 1);
  return Array.from({ length: count }, (_, i) => new Date(first + i * ms));
}

/** The middle of each local day between two moments, theirs included. */
function noons(from: number, to: number): Date[] {
  const first = onDay(new Date(from), 12 * 60).getTime();
  const count = Math.round((onDay(new Date(to), 12 * 60).getTime() - first) / DAY) + 1;
  return Array.from({ length: count }, (_, i) => new Date(first + i * DAY));
}

const stepsOf = (counted: Counted, from: number, to: number): StepData[] =>
  inHours(from, to)
    .map(([start, end]) => ({
      date: new Date(start).toISOString(),
      ...walked(stepsBetween(counted, start, end)),
    }))
    .filter(({ step }) => step > 0);

/** What the days of the wearer bring between two moments. */
const daily: {
  [Each in Exclude<Kind, 'steps'>]: (wearer: string, from: number, to: number) => Histories[Each][];
} = {
  sleep: (wearer, from, to) =>
    noons(from, to).flatMap((day) => {
      const night = nightBefore(wearer, day);
      const end = Date.parse(night.at(-1)?.date ?? '');
      return end > from && end <= to ? night : [];
    }),
  heartRate: (wearer, from, to) =>
    every(10 * MINUTE, from, to).flatMap((moment) => {
      const heartRate = heartRateAt(wearer, moment);
      return heartRate ? [{ date: moment.toISOString(), heartRate, type: HeartRateType.AUTO }] : [];
    }),
  bodyTemperature: (wearer, from, to) =>
    every(HOUR, from, to).map((moment) => ({
      date: moment.toISOString(),
      bodyTemperature: bodyTemperatureAt(wearer, moment),
    })),
};

/** Isn't worn any more, and has told everything. What it counted today stays in its totals. */
export function takeOff(counted: Counted, now: number): void {
  counted.walks = inHours(onDay(new Date(now), 0).getTime(), present(counted, now)).map(
    ([from, to]) => ({ at: Math.min(to, now), step: stepsBetween(counted, from, to) }),
  );
  counted.wornSince = null;
}

/** Today's totals so far. */
export function totalsOfToday(counted: Counted, now: number): RealStep {
  const hours = inHours(onDay(new Date(now), 0).getTime(), present(counted, now));
  return walked(hours.reduce((sum, [from, to]) => sum + stepsBetween(counted, from, to), 0));
}

/**
 * Hands over what is new of a history. Steps are new since the last time, or for a watch that tells `wholeHours` they
 * are the totals of all hours since the day of the last time.
 */
export function handOver<Each extends Kind>(
  counted: Counted,
  kind: Each,
  now: number,
  wholeHours: boolean,
): Histories[Each][];
export function handOver(counted: Counted, kind: Kind, now: number, wholeHours: boolean) {
  const last = counted.until[kind];
  const until = kind === 'steps' ? present(counted, now) : now;
  counted.until[kind] = Math.max(last, until);
  if (kind === 'steps') {
    const from = wholeHours ? onDay(new Date(last), 0).getTime() : last;
    const records = stepsOf(counted, from, until);
    const today = onDay(new Date(now), 0).getTime();
    counted.walks = counted.walks.filter(({ at }) => at > today);
    return records;
  }
  const { wearer, wornSince, more } = counted;
  const records = wornSince === null ? [] : daily[kind](wearer, Math.max(last, wornSince), now);
  return [...records, ...more[kind].splice(0)];
}

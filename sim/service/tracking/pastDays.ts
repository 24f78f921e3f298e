import type { ActivityKey } from '@/app/config/activityTypes';
import { SleepState } from '@/app/config/SleepState';
import type { SleepData } from '@/device/contract/activity';
import { robin, type Person } from '../../scenes/parts/people';
import { walked } from '../../devices/Counted';
import { bodyTemperatureAt } from '../../devices/wearer/bodyTemperatureAt';
import { DAY, HOUR, hourOf, MINUTE, onDay } from '../../devices/wearer/days';
import { heartRateAt } from '../../devices/wearer/heartRateAt';
import { nightBefore } from '../../devices/wearer/nightBefore';
import { stepsInHour } from '../../devices/wearer/stepsInHour';
import type { Sample } from './Ledger';
import { stateNames } from './stateNames';
import { wallTime } from './wallTime';

/** Whose watch has told the app of three months, but for the last hours. */
export const isWearer = ({ devices }: Person) => devices.some(({ product }) => product !== 'Oryne');

const DAYS = 90;
const STILL_ON_THE_WATCH = 6 * HOUR;

/** Moments that are so far apart, over the time that the app knows of. */
function every(ms: number, now: number): Date[] {
  const end = now - STILL_ON_THE_WATCH;
  const first = hourOf(new Date(end - DAYS * DAY)).getTime();
  return Array.from(
    { length: Math.ceil((end - first) / ms) },
    (_, at) => new Date(first + at * ms),
  );
}

/** What a person's steps come to. Robin's watch tells steps alone, and the app reckons the rest from his height and weight. */
function counted({ id, email, profile }: Person, hour: Date, until: number) {
  const share = Math.min(1, (until - hour.getTime()) / HOUR);
  const steps = walked(Math.floor(stepsInHour(email, hour) * share));
  if (id !== robin.id) return steps;
  const distance = (((profile?.height ?? 170) * 0.45) / 100) * steps.step;
  return { ...steps, distance, calorie: (profile?.weight ?? 65) * distance * 1.036 };
}

/** The samples of a type that the service has of someone at its start. */
export function pastSamples(person: Person, type: ActivityKey, now: number): Sample<number>[] {
  if (!isWearer(person)) return [];
  const { email } = person;
  if (type === 'heartrate')
    return every(5 * MINUTE, now).flatMap((moment) => {
      const value = heartRateAt(email, moment);
      return value ? [{ datetime: wallTime(moment), value }] : [];
    });
  if (type === 'bodytemp')
    return every(HOUR, now).map((moment) => ({
      datetime: wallTime(moment),
      value: bodyTemperatureAt(email, moment),
    }));
  if (type === 'sleep') return [];
  return every(HOUR, now).flatMap((hour) => {
    const value = counted(person, hour, now - STILL_ON_THE_WATCH)[type];
    return value > 0 ? [{ datetime: wallTime(hour), value }] : [];
  });
}

/** On past Sundays people go back to bed after breakfast. */
function withNap(night: SleepData[], day: Date, now: number): SleepData[] {
  const at = (state: SleepState, minute: number) => ({
    state,
    date: onDay(day, minute).toISOString(),
  });
  const nap = [at(SleepState.START, 530), at(SleepState.LIGHT_SLEEP, 536), at(SleepState.END, 585)];
  const isUp = Date.parse(night.at(-1)?.date ?? '') < onDay(day, 480).getTime();
  return day.getDay() === 0 && isUp && day.getTime() < now - DAY ? [...night, ...nap] : night;
}

/** The states of the nights that the service has of someone at its start. */
export function pastNights(person: Person, now: number): Sample<string>[] {
  if (!isWearer(person)) return [];
  const end = now - STILL_ON_THE_WATCH;
  return Array.from({ length: DAYS }, (_, at) => onDay(new Date(end - (DAYS - 1 - at) * DAY), 720))
    .map((noon) => withNap(nightBefore(person.email, noon), noon, now))
    .filter((night) => Date.parse(night.at(-1)?.date ?? '') <= end)
    .flat()
    .map(({ state, date }) => ({ datetime: wallTime(date), value: stateNames[state] }));
}

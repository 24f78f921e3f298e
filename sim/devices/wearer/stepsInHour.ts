import { chance } from './chance';
import { dayOf } from './days';

/** A usual day's steps, by the hour. */
const usual = [
  0, 0, 0, 0, 0, 0, 160, 580, 980, 360, 330, 390, 1080, 610, 320, 350, 440, 1040, 1260, 680, 330,
  180, 70, 0,
];

/** What the wearer walks in the hour that begins then. Some days are busy, some are for rest. */
export function stepsInHour(wearer: string, hour: Date): number {
  const day = 0.3 + 1.2 * chance(wearer, 'day', dayOf(hour));
  const share = 0.5 + chance(wearer, 'steps', dayOf(hour), hour.getHours());
  return Math.round((usual[hour.getHours()] ?? 0) * day * share);
}

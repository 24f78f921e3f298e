import { chance } from './chance';
import { dayNumber, dayOf } from './days';

const isFeverish = (moment: Date) => dayNumber(moment) % 30 === 11 && moment.getHours() >= 15;

const isChilled = (moment: Date) => dayNumber(moment) % 5 === 4 && moment.getHours() === 4;

/** Degrees Celsius: a healthy 36.2 to 37.1, a cold hour every fifth night, and one evening of fever a month. */
export function bodyTemperatureAt(wearer: string, moment: Date): number {
  if (isChilled(moment)) return 35.5;
  const luck = chance(wearer, 'warmth', dayOf(moment), moment.getHours());
  const warmth = isFeverish(moment) ? 38.1 + 0.6 * luck : 36.2 + 0.9 * luck;
  return Math.round(warmth * 10) / 10;
}

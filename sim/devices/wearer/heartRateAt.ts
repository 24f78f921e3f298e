import { chance } from './chance';
import { dayOf, hourOf } from './days';
import { stepsInHour } from './stepsInHour';

/** Beats per minute; nothing where the watch sat too loose to tell. */
export function heartRateAt(wearer: string, moment: Date): number | undefined {
  const luck = chance(wearer, 'heart', dayOf(moment), moment.getHours(), moment.getMinutes());
  if (luck < 0.04) return undefined;
  const hour = moment.getHours();
  const atRest = hour < 7 || hour > 22 ? 54 : 68;
  return Math.round(atRest + stepsInHour(wearer, hourOf(moment)) / 40 + 14 * luck);
}

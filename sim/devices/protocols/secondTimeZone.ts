/*
 * Reads and sets the second city in memory.secondTimeZone.
 */
import { protocolOf, takes, tells } from '../Protocol';

export const protocol = protocolOf('SecondCityProtocolModule', {
  getSecondCity: tells('secondTimeZone'),
  setSecondCity: takes('secondTimeZone'),
});

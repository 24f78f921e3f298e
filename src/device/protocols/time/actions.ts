import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { TimeProtocol } from './TimeProtocol';

/** Sets the watch by the phone. */
export const setTime = canActive(
  quietly(async () => {
    const now = new Date();
    const date = `${now.toISOString().slice(0, 19)}Z`;
    const timeZone = -60 * now.getTimezoneOffset();
    await TimeProtocol.setTime({ date, timeZone, timeZone2: 0 });
  }),
  'ITimeProtocol',
);

import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { SnoozeProtocol } from './SnoozeProtocol';

const PROTOCOL = 'ISnoozeProtocol';

const store = (seconds: number): void => storeSetting('snooze', { minutes: seconds / 60 });

export const getSnooze = canActive(
  quietly(async () => store(await SnoozeProtocol.getSnoozeTime())),
  PROTOCOL,
  true,
);

export const setSnooze = canActive(
  quietly(async (seconds: number) => {
    await SnoozeProtocol.setSnoozeTime(seconds);
    store(seconds);
  }),
  PROTOCOL,
  true,
);

/** Minutes. Fails on a model without a snooze. */
export const getSnoozeRange = canActive(() => SnoozeProtocol.getSnoozeRange(), PROTOCOL);

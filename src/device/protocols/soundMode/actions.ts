import { canActive } from '../../canActive';
import { RemindModeProtocol } from './RemindModeProtocol';

const PROTOCOL = 'IRemindModeProtocol';

export const getSoundMode = canActive(() => RemindModeProtocol.getRemindMode(), PROTOCOL);

/** Answers whether the watch took it. */
export const setSoundMode = canActive(async (ring: boolean, vibration: boolean) => {
  await RemindModeProtocol.setRemindMode({ isRingEnable: ring, isVibrationEnable: vibration });
  return true;
}, PROTOCOL);

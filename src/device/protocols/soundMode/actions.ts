import { canActive } from '../../canActive';
import { RemindModeProtocol } from './RemindModeProtocol';

const PROTOCOL = 'IRemindModeProtocol';

// The page holds the two switches itself, and sets them back when the watch refuses.

export const getSoundMode = canActive(() => RemindModeProtocol.getRemindMode(), PROTOCOL);

export const setSoundMode = canActive(async (ring: boolean, vibration: boolean): Promise<void> => {
  await RemindModeProtocol.setRemindMode({ isRingEnable: ring, isVibrationEnable: vibration });
}, PROTOCOL);

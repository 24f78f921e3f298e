import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { SleepProtocol } from './SleepProtocol';

const PROTOCOL = 'ISleepProtocol';

export const getSleepConfig = canActive(
  quietly(async () => {
    const { isEnable, startMin, endMin, mode } = await SleepProtocol.getSleep();
    storeSetting('sleep', {
      activate: isEnable,
      bedTime: startMin,
      awakeTime: endMin,
      repeat: mode,
    });
  }),
  PROTOCOL,
  true,
);

export const setSleepConfig = canActive(
  quietly(async (value: Required<WatchSettings['sleep']>) => {
    await SleepProtocol.setSleep({
      isEnable: value.activate,
      startMin: value.bedTime,
      endMin: value.awakeTime,
      mode: value.repeat,
    });
    storeSetting('sleep', value);
  }),
  PROTOCOL,
  true,
);

export const isSupportSleepSwitch = canActive(
  () => {
    try {
      return SleepProtocol.isSupportSleepSwitch();
    } catch {
      return true;
    }
  },
  PROTOCOL,
  true,
);

/** Bedtime from and to, wake-up from and to, as minutes of the day; empty when any time will do. */
export const getSleepBeginEndTimeSelectionRangeConfig = canActive(
  () => {
    try {
      return SleepProtocol.getSleepBeginEndTimeSelectionRangeConfig();
    } catch {
      return [];
    }
  },
  PROTOCOL,
  true,
);

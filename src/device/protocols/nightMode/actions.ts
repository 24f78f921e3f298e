import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { AnalogModeProtocol } from './AnalogModeProtocol';

const PROTOCOL = 'IAnalogModeProtocol';

export const getNightMode = canActive(
  quietly(async () => {
    const { mode, hasDial } = await AnalogModeProtocol.getAnalogMode();
    storeSetting('nightMode', { mode, hasDial });
  }),
  PROTOCOL,
  true,
);

export const setNightMode = canActive(
  quietly(async (value: WatchSettings['nightMode']) => {
    const { mode, hasDial } = value;
    await AnalogModeProtocol.setAnalogMode({ mode, hasDial });
    storeSetting('nightMode', value);
  }),
  PROTOCOL,
  true,
);

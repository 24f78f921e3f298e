import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import type { Backlight } from '../../contract/settings';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { BacklightEvent, BacklightProtocol } from './BacklightProtocol';

const PROTOCOL = 'IBacklightProtocol';

const store = ({ level, duration }: Backlight): void =>
  storeSetting('screenTimeOut', { level, time: duration });

export const getScreenTimeOutConfig = canActive(
  quietly(async () => store(await BacklightProtocol.getBacklight())),
  PROTOCOL,
  true,
);

export const setScreenTimeOutConfig = canActive(
  quietly(async (value: WatchSettings['screenTimeOut']) => {
    await BacklightProtocol.setBacklight(value.level, value.time);
    storeSetting('screenTimeOut', value);
  }),
  PROTOCOL,
  true,
);

export const screenTimeOutMonitor = canActive(
  () => addBleListeners(BLE_LISTENER.BACK_LIGHT, BacklightEvent.addListener(store)),
  PROTOCOL,
);

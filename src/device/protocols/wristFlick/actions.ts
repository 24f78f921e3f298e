/*
 * Keeps the stored wristFlick setting in step with the watch, whether the value was read from it,
 * set by the app or told by an event.
 */
import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { HandUpEvent, HandUpProtocol } from './HandUpProtocol';

const PROTOCOL = 'IHandUpProtocol';

export const getWristFlickConfig = canActive(
  quietly(async () =>
    storeSetting('wristFlick', { isEnable: await HandUpProtocol.getEnableHandup() }),
  ),
  PROTOCOL,
);

export const setWristFlickConfig = canActive(
  quietly(async (value: WatchSettings['wristFlick']) => {
    // The watch goes first: if it refuses, the store isn't touched and the caller gets false. It
    // takes only the switch, while the store gets the whole value.
    await HandUpProtocol.enableHandup(value.isEnable);
    storeSetting('wristFlick', value);
  }),
  PROTOCOL,
  true,
);

export const wristFlickMonitor = canActive(
  quietly(async () => {
    const changes = HandUpEvent.addListener((isEnable) => storeSetting('wristFlick', { isEnable }));
    addBleListeners(BLE_LISTENER.HAND_UP, changes);
  }),
  PROTOCOL,
);

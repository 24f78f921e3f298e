import { startAlarm, stopAlarm } from '@/platform/alarm';
import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { FindPhoneEvent } from './AntiLostProtocol';

/** The phone rings until the watch says stop, or is no longer heard. */
export const findMyPhoneMonitor = canActive(() => {
  const asked = FindPhoneEvent.addListener((rings) => (rings ? startAlarm() : stopAlarm()));
  addBleListeners(BLE_LISTENER.FIND_PHONE, {
    remove: () => {
      asked.remove();
      stopAlarm();
    },
  });
}, 'IAntiLostProtocol');

import { startAlarm, stopAlarm } from '@/platform/alarm';
import { canActive } from '../../canActive';
import { onDisconnected } from '../../link/onDisconnected';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { FindPhoneEvent } from './AntiLostProtocol';

/** The phone rings until the watch says stop, or can't say so any more. */
export const findMyPhoneMonitor = canActive(() => {
  const asked = FindPhoneEvent.addListener((rings) => (rings ? startAlarm() : stopAlarm()));
  const lost = onDisconnected(stopAlarm);
  addBleListeners(BLE_LISTENER.FIND_PHONE, {
    remove: () => {
      asked.remove();
      lost.remove();
    },
  });
}, 'IAntiLostProtocol');

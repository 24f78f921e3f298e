/*
 * Brings the battery level into the store in two ways: a question whose answer is stored and
 * returned, and a listener for levels that come unasked. When the question fails, 0 goes to the
 * caller alone and the stored level stays.
 */
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { BatteryEvent, BatteryProtocol } from './BatteryProtocol';

const PROTOCOL = 'IBatteryProtocol';

export const changeBattery = AppActions.deviceBattery;

/** In percent; 0 when the device doesn't answer. */
export const getBattery = canActive(async () => {
  try {
    const level = await BatteryProtocol.getBattery();
    stateStore.dispatch(changeBattery(level));
    return level;
  } catch {
    return 0;
  }
}, PROTOCOL);

export const batteryMonitor = canActive(() => {
  const listener = BatteryEvent.addListener((level) => {
    // A level that is already stored is not dispatched again.
    if (level !== stateStore.getState().local.battery) stateStore.dispatch(changeBattery(level));
  });
  addBleListeners(BLE_LISTENER.BATTERY, listener);
}, PROTOCOL);

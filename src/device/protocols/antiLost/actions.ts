import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
import { shownAtOnce } from '@/app/store/shownAtOnce';
import { stateStore } from '@/app/store/stateStore';
import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER, removeBleListener } from '../../listeners';
import { isSupportProtocol } from '../../linkState';
import { AntiLostProtocol, antiLostSwitchEvent, AntiLostSupport } from './AntiLostProtocol';

export { findMyPhoneMonitor } from './findMyPhone';

const PROTOCOL = 'IAntiLostProtocol';

const supports = (kind: AntiLostSupport): boolean =>
  isSupportProtocol(PROTOCOL) && AntiLostProtocol.isSupport(kind);

export const isSupportFindDevice = () => supports(AntiLostSupport.findDevice);

export const isSupportEnableAntiLost = () => supports(AntiLostSupport.enableAntiLost);

/** Makes the watch ring, or stop. */
export const findDevice = canActive(async (on: boolean) => {
  if (isSupportFindDevice()) await AntiLostProtocol.findDevice(on);
}, PROTOCOL);

const isShownOn = () => stateStore.getState().local.notification.antiLost;

const alert = shownAtOnce<boolean>({
  get: isShownOn,
  set: (antiLost) => stateStore.dispatch(AppActions.notification({ antiLost })),
});

export const enableAntiLost = canActive(async (on: boolean) => {
  if (!isSupportEnableAntiLost() || isShownOn() === on) return;
  await alert.change(
    () => on,
    () => AntiLostProtocol.enableAntiLost(on).then(() => true),
  );
}, PROTOCOL);

/** It may have been switched on the watch while that was away. */
export const isEnableAntiLost = canActive(
  () => alert.read(async () => AntiLostProtocol.isEnableAntiLost()),
  PROTOCOL,
);

/** Has the watch tell when its alert is switched there. */
export const isSetAntiLostListener = canActive(async (on: boolean) => {
  await AntiLostProtocol.setAntiLostListener(on);
}, PROTOCOL);

export const antiLostStatusListener = canActive(() => {
  FileLogger.log('antiLostSwitchEvent start');
  try {
    const listener = antiLostSwitchEvent.addListener((antiLost) => {
      FileLogger.log('ble[antiLostSwitchEvent]', antiLost);
      alert.tell(antiLost);
    });
    addBleListeners(BLE_LISTENER.ANTI_LOST_STATUS, listener);
  } catch (failure) {
    FileLogger.log('ble[antiLostSwitchEvent]', failure);
  }
}, PROTOCOL);

export const removeAntiLostStatusListener = () => removeBleListener(BLE_LISTENER.ANTI_LOST_STATUS);

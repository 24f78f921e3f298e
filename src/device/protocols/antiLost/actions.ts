import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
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
const show = (antiLost: boolean) => stateStore.dispatch(AppActions.notification({ antiLost }));

/** How the watch's alert was switched before the changes that are under way. */
let accepted = false;
let underWay = 0;

/** Shows the change at once, and how the watch kept it in the end. */
export const enableAntiLost = canActive(async (on: boolean) => {
  if (!isSupportEnableAntiLost() || isShownOn() === on) return;
  if (underWay === 0) accepted = isShownOn();
  underWay += 1;
  show(on);
  try {
    await AntiLostProtocol.enableAntiLost(on);
    accepted = on;
  } finally {
    underWay -= 1;
    if (underWay === 0) show(accepted);
  }
}, PROTOCOL);

export const isEnableAntiLost = canActive(() => AntiLostProtocol.isEnableAntiLost(), PROTOCOL);

/** Has the watch tell when its alert is switched there. */
export const isSetAntiLostListener = canActive(async (on: boolean) => {
  await AntiLostProtocol.setAntiLostListener(on);
}, PROTOCOL);

export const antiLostStatusListener = canActive(() => {
  FileLogger.log('antiLostSwitchEvent start');
  try {
    const listener = antiLostSwitchEvent.addListener((antiLost) => {
      FileLogger.log('ble[antiLostSwitchEvent]', antiLost);
      show(antiLost);
    });
    addBleListeners(BLE_LISTENER.ANTI_LOST_STATUS, listener);
  } catch (failure) {
    FileLogger.log('ble[antiLostSwitchEvent]', failure);
  }
}, PROTOCOL);

export const removeAntiLostStatusListener = () => removeBleListener(BLE_LISTENER.ANTI_LOST_STATUS);

import { BLE_LISTENER, removeBleListener } from '../../listeners';
import { isSupportProtocol } from '../../linkState';
import { AntiLostProtocol, AntiLostSupport } from './AntiLostProtocol';
import { notBuilt } from '../../notBuilt';

export const findDevice = notBuilt<(on: boolean) => Promise<void>>('findDevice');
export const enableAntiLost = notBuilt<(on: boolean) => Promise<void>>('enableAntiLost');
export const isEnableAntiLost = notBuilt<() => Promise<boolean | undefined>>('isEnableAntiLost');
export const isSetAntiLostListener =
  notBuilt<(on: boolean) => Promise<void>>('isSetAntiLostListener');
export const antiLostStatusListener = notBuilt<() => Promise<void>>('antiLostStatusListener');
export const findMyPhoneMonitor = notBuilt<() => Promise<void>>('findMyPhoneMonitor');

const supports = (kind: AntiLostSupport): boolean =>
  isSupportProtocol('IAntiLostProtocol') && AntiLostProtocol.isSupport(kind);

export const isSupportFindDevice = () => supports(AntiLostSupport.findDevice);

export const isSupportEnableAntiLost = () => supports(AntiLostSupport.enableAntiLost);

export const removeAntiLostStatusListener = () => removeBleListener(BLE_LISTENER.ANTI_LOST_STATUS);

import { BLE_LISTENER, removeBleListener } from '../../listeners';
import { notBuilt } from '../../notBuilt';

export const getRealStep =
  notBuilt<(markers?: boolean | (() => void)) => Promise<void>>('getRealStep');
export const realStepsMonitor = notBuilt<() => Promise<void>>('realStepsMonitor');
export const uploadGS = notBuilt<(deviceType: string) => Promise<void>>('uploadGS');

export const removeRealStepsMonitor = () => removeBleListener(BLE_LISTENER.REAL_STEP);

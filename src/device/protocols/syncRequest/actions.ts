import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { RequestSyncEvent } from './RequestSyncProtocol';

/** Hears the watch ask for a sync. */
export const wakeUpPhoneMonitor = canActive((onWake?: () => unknown) => {
  addBleListeners(
    BLE_LISTENER.WAKE_UP,
    RequestSyncEvent.addListener(() => onWake?.()),
  );
}, 'IRequestSyncProtocol');

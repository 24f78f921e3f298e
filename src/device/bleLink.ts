import type { AppDispatch, StateReader } from '@/app/store/types/RootState';
import { stateStore } from '@/app/store/stateStore';
import type { DeviceProduct } from '@/app/store/types/WearableDevice';
import type { FoundDevice } from './contract/link';
import { followFront } from './inFront';
import { followLink } from './link/followLink';
import { Wearable } from './link/Wearable';
import { isConnected, isSupportProtocol, setDelaySync } from './linkState';
import { DeviceManager, type ConnectRequest } from './manager/DeviceManager';
import { WearableEnhance } from './manager/WearableEnhance';
import { getDateFormat, openBluetooth } from './phoneSettings';
import type { SyncOptions } from './sync/syncDataAction';

const SCAN_SECONDS = 30;

let manager: DeviceManager | undefined;

function theManager(): DeviceManager {
  if (!manager) throw new Error('No device can be used before the app has set itself up');
  return manager;
}

export const bleLink = {
  /** Called once, when the app sets itself up. */
  register(store: { getState: StateReader; dispatch: AppDispatch }): void {
    stateStore.register(store);
    followLink();
    followFront();
    manager?.retire();
    manager = new DeviceManager(SCAN_SECONDS);
  },

  /** False while a device is connected, unless forced. */
  scan: async (
    productId: DeviceProduct,
    onDevices: (found: FoundDevice[]) => void,
    onEnd?: () => void,
    force?: boolean,
  ): Promise<boolean> => theManager().scan(productId, onDevices, onEnd, force),

  /** Answers the connected device, or false. */
  connect: async (request: ConnectRequest) => theManager().connect(request),

  /** Whether there is a current device, or a wanted one. */
  isTaken: (): boolean => theManager().isTaken,

  forceCloseScan: (): void => theManager().closeScan(),

  lendScan: () => WearableEnhance.lendScan(),

  /** Ends the link, for the log's reason. Unless told otherwise, the device is forgotten too. */
  unPair: async (reason: string, forget?: boolean): Promise<boolean> =>
    theManager().disconnect(reason, forget),

  /** Ends the link and all reaching for it, until someone is signed in again. */
  signOut: async (): Promise<boolean> => theManager().signOut(),

  /** False when the watch refused: nothing of it may be deleted then. */
  resetProtocol: async () => theManager().reset(),

  syncConfigActions: async (): Promise<void> => theManager().current.syncConfigActions(),

  /** Ends with the sync, however that ends. */
  refreshHome: async (options: SyncOptions = {}): Promise<void> =>
    manager?.current.syncDataAction(options).catch(() => {}),

  connectFakeOryneForIso: async (): Promise<void> => theManager().connectFakeOryne(),

  isConnected,
  /** A phone that doesn't say is taken at its best: whatever needs Bluetooth then tells. */
  isBluetoothOpen: () => Wearable.isBluetoothOpen().catch(() => true),
  openBluetooth,
  isSupportProtocol,
  setDelaySync,
  getDateFormat,
};

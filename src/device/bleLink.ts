import type { AppDispatch, StateReader } from '@/app/store/types/RootState';
import { stateStore } from '@/app/store/stateStore';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import type { FoundDevice } from './contract/link';
import { followLink } from './link/followLink';
import { Wearable } from './link/Wearable';
import { bleConnectLogger, bleDisconnectLogger } from './linkLogs';
import { isConnected, isSupportProtocol, setDelaySync } from './linkState';
import { DeviceManager } from './manager/DeviceManager';
import { getDateFormat, openBluetooth } from './phoneSettings';

const SCAN_SECONDS = 30;

export interface ConnectRequest {
  device?: Partial<WearableDevice>;
  /** Whether the wearer has to agree on the watch. */
  confirm?: boolean;
  reconnect?: boolean;
  /** Why, for the log. */
  log: string;
  noNeedScan?: boolean;
}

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
    manager = new DeviceManager(SCAN_SECONDS);
  },

  /** False while a device is connected, unless forced. */
  scan: async (
    productId: string,
    onDevices: (found: FoundDevice[]) => void,
    onEnd?: () => void,
    force?: boolean,
  ): Promise<boolean> => theManager().scan(productId, onDevices, onEnd, force),

  /** Answers the connected device, or false. */
  async connect({ device, confirm, reconnect, log, noNeedScan = false }: ConnectRequest) {
    bleConnectLogger.log(`${log}: ${JSON.stringify(device)}`);
    return theManager().connect(device, confirm, reconnect, noNeedScan);
  },

  forceCloseScan: (): void => theManager().closeScan(),

  async unPair(reason: string, forget = true): Promise<boolean> {
    bleDisconnectLogger.log(reason);
    return theManager().disconnect(forget);
  },

  resetProtocol: async (): Promise<void> => theManager().reset(),

  syncConfigActions: async (): Promise<void> => theManager().syncConfigActions(),

  refreshHome(options: { deviceType?: string } = {}): void {
    manager?.syncDataAction(options).catch(() => {});
  },

  connectFakeOryneForIso: async (): Promise<void> => theManager().connectFakeOryne(),

  isConnected,
  isBluetoothOpen: () => Wearable.isBluetoothOpen(),
  openBluetooth,
  isSupportProtocol,
  setDelaySync,
  getDateFormat,
};

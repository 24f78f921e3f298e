import type { WearableDevice } from '@/app/store/types/WearableDevice';
import type { FoundDevice } from '../contract/link';
import { notBuilt } from '../notBuilt';

type Device = Partial<WearableDevice>;

/** The one owner of the link to the current device. */
export class DeviceManager {
  /** The scan ends by itself after this many seconds. */
  constructor(readonly timeout: number) {}

  /** Answers the connected device, or false. */
  connect =
    notBuilt<
      (
        device?: Device,
        confirm?: boolean,
        reconnect?: boolean,
        noNeedScan?: boolean,
      ) => Promise<WearableDevice | false>
    >('DeviceManager.connect');

  /** Unless told otherwise, the device is forgotten too. */
  disconnect = notBuilt<(forget?: boolean) => Promise<boolean>>('DeviceManager.disconnect');

  /** Puts the watch back to how it left the factory, and leaves it. */
  reset = notBuilt<() => Promise<void>>('DeviceManager.reset');

  scan =
    notBuilt<
      (
        productId: string,
        onDevices: (found: FoundDevice[]) => void,
        onEnd?: () => void,
        force?: boolean,
      ) => Promise<boolean>
    >('DeviceManager.scan');

  closeScan(): void {
    throw new Error('DeviceManager.closeScan is not built yet');
  }

  connectFakeOryne = notBuilt<() => Promise<void>>('DeviceManager.connectFakeOryne');

  /** What a new connection brings up to date. */
  syncConfigActions = notBuilt<() => Promise<void>>('DeviceManager.syncConfigActions');

  syncDataAction = notBuilt<(options?: { deviceType?: string }) => Promise<void>>(
    'DeviceManager.syncDataAction',
  );
}

import type { DeviceType } from '@/app/config/DeviceType';
import type { State } from '@/app/config/watchLink';

/** A device as a scan finds it. */
export interface FoundDevice {
  name: string;
  mac: string;
  /** On Android the MAC address. */
  uuid: string;
  rssi: number;
  bluetoothDevice: unknown;
}

/** What names the device that a connect is for. */
export interface WantedDevice {
  name?: string;
  mac?: string;
  uuid?: string | null;
  bluetoothDevice?: unknown;
}

interface ScanState {
  isScanning: boolean;
}

/**
 * The link to one device. Connecting and disconnecting answer through `ConnectStateEvent` alone; `getState` answers the
 * new state before its event goes out.
 */
export interface WearableModule {
  /** Sets the model; false when the phone's part doesn't know it. Its protocols can be listed from here on. */
  init: (deviceType: DeviceType) => boolean;
  initProtocol: (firmwareVersion: string) => boolean;
  enableBleNotify: () => boolean;
  isBluetoothOpen: () => boolean;
  setScanTimeout: (seconds: number) => void;
  scan: (on: boolean) => void;
  isScanning: () => boolean;
  devices: () => FoundDevice[];
  connect: (device: WantedDevice) => void;
  /** True when the app ends the link or gives a connect up, false after protocols that couldn't be set up. */
  disconnect: (byApp: boolean) => void;
  reconnect: () => void;
  /** Whether the phone's part reconnects by itself. */
  isAutoConnect: () => boolean;
  getCurrentDevice: () => (Partial<FoundDevice> & { deviceId?: string }) | null;
  getState: () => State;
  /** The capability names of the model, such as "ITargetProtocol". */
  listSupportProtocol: () => string[];
  isSupportedProtocol: (name: string) => boolean;
  navigateToNativeOtaPage: (url: string) => void;
}

export interface WearableEvents {
  ConnectStateEvent: State;
  BluetoothStateEvent: boolean;
  ScanStateEvent: ScanState;
  /** Every device found since the scan began. */
  ScanDeviceEvent: FoundDevice[];
}

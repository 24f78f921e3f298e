import type { Subscription } from '@/app/calls/ProtocolEvent';
import { BLUETOOTH_NOT_ALLOWED, type SmartHomeDeviceType } from '@/app/config/scaleLink';
import type { FoundScale } from './contract';
import { scaleModule, SmartHomeFotaProtocol } from './protocols';

class TarvelDevice {
  version: string | undefined;

  setupVersion(version: string): void {
    this.version = version;
  }
}

export const getSmartHomeDeviceType = (_type: SmartHomeDeviceType) => new TarvelDevice();

/** The link to scales. What it finds, `SmartHomeEvent` tells. */
class ISmartHomeModule {
  /** The type last asked for, also when it was refused. */
  type: SmartHomeDeviceType | undefined;
  private device: TarvelDevice | undefined;
  private readonly initListeners = new Set<() => unknown>();

  displayName = () => 'ISmartHomeModule';
  native = () => scaleModule('SmartHomeModule');

  getSmartHomeDevice = () => this.device;
  initProtocol = () => this.native().initProtocol();
  enableBleNotify = () => this.native().enableBleNotify();
  /** A phone that doesn't say is taken at its best: the search then tells. */
  isBluetoothOpen = () =>
    this.native()
      .isBluetoothOpen()
      .catch(() => true);
  getBluetoothPowerState = () => this.native().getBluetoothPowerState();
  scan = (on: boolean) => this.native().scan(on);
  setScanTimeout = (seconds: number) => this.native().setScanTimeout(seconds);
  isScanning = () => this.native().isScanning();
  devices = () => this.native().devices();
  connect = (device: FoundScale) => this.native().connect(device);
  disconnect = (byApp = true) => this.native().disconnect(byApp);
  reconnect = () => this.native().reconnect();
  getCurrentDevice = () => this.native().getCurrentDevice();
  getState = () => this.native().getState();
  isSupportedProtocol = (name: string) => this.native().isSupportedProtocol(name);
  listSupportProtocol = () => this.native().listSupportProtocol();

  async init(type: SmartHomeDeviceType): Promise<boolean> {
    this.type = type;
    if (!(await this.native().init(type))) return false;
    this.device = getSmartHomeDeviceType(type);
    for (const listener of [...this.initListeners]) await listener();
    return true;
  }

  /** `init` answers only after every listener is done. */
  addInitListener(listener: () => unknown): Subscription {
    this.initListeners.add(listener);
    return { remove: () => void this.initListeners.delete(listener) };
  }

  /** False when any step fails. */
  async setupProtocol(): Promise<boolean> {
    try {
      const version = await SmartHomeFotaProtocol.getFirmwareVersion();
      if (!this.device) return false;
      this.device.setupVersion(version);
      return await this.initProtocol();
    } catch {
      return false;
    }
  }
}

export const SmartHome = new ISmartHomeModule();

/** Whether an iPhone's owner has kept Bluetooth from the app. */
export const isBluetoothRefused = async (): Promise<boolean> =>
  (await SmartHome.getBluetoothPowerState().catch(() => undefined)) === BLUETOOTH_NOT_ALLOWED;

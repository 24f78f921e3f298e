import { log } from '@/app/calls/log';
import type { Subscription } from '@/app/calls/ProtocolEvent';
import type { DeviceType } from '@/app/config/DeviceType';
import type { DeviceSpecify } from '../capabilities/DeviceSpecify';
import { getDeviceSpecifyImpl } from '../capabilities/getDeviceSpecifyImpl';
import type { WantedDevice } from '../contract/link';
import { deviceModule } from '../deviceModule';
import { FotaProtocol } from '../protocols/firmware/FotaProtocol';

/** The link to the device. Whether a connect or a disconnect succeeds, `WearableEvent` tells. */
class IWearableModule {
  /** The model last asked for, also when it was refused. */
  type: DeviceType | undefined;
  private specify: DeviceSpecify | undefined;
  private readonly initListeners = new Set<() => Promise<unknown>>();

  displayName(): string {
    return 'IWearableModule';
  }

  native() {
    return deviceModule('WearableModule');
  }

  /** What the model can do. */
  deviceSpecify(): DeviceSpecify {
    if (!this.specify) throw new Error('No model was set yet');
    return this.specify;
  }

  @log
  async init(deviceType: DeviceType): Promise<boolean> {
    this.type = deviceType;
    if (!(await this.native().init(deviceType))) return false;
    this.specify = getDeviceSpecifyImpl(deviceType);
    for (const listener of [...this.initListeners]) await listener();
    return true;
  }

  @log
  initProtocol(firmwareVersion: string) {
    return this.native().initProtocol(firmwareVersion);
  }

  @log
  enableBleNotify() {
    return this.native().enableBleNotify();
  }

  @log
  isBluetoothOpen() {
    return this.native().isBluetoothOpen();
  }

  @log
  scan(start: boolean) {
    return this.native().scan(start);
  }

  @log
  setScanTimeout(seconds: number) {
    return this.native().setScanTimeout(seconds);
  }

  @log
  isScanning() {
    return this.native().isScanning();
  }

  @log
  devices() {
    return this.native().devices();
  }

  @log
  connect(device: WantedDevice) {
    return this.native().connect(device);
  }

  /** True when the app ends the link or gives a connect up, false after a failed set-up. */
  @log
  disconnect(byApp = true) {
    return this.native().disconnect(byApp);
  }

  @log
  reconnect() {
    return this.native().reconnect();
  }

  @log
  isAutoConnect() {
    return this.native().isAutoConnect();
  }

  @log
  getCurrentDevice() {
    return this.native().getCurrentDevice();
  }

  @log
  getState() {
    return this.native().getState();
  }

  @log
  isSupportedProtocol(name: string) {
    return this.native().isSupportedProtocol(name);
  }

  @log
  listSupportProtocol() {
    return this.native().listSupportProtocol();
  }

  /** `init` answers only after every listener is done. */
  addInitListener(listener: () => Promise<unknown>): Subscription {
    this.initListeners.add(listener);
    return { remove: () => void this.initListeners.delete(listener) };
  }

  /** Run once a new link is up; false when any step fails. */
  @log
  async setupProtocol(): Promise<boolean> {
    try {
      const version = await FotaProtocol.getFirmwareVersion();
      this.deviceSpecify().setupVersion(version);
      return await this.initProtocol(version);
    } catch {
      return false;
    }
  }

  /** The phone's own page for the earbuds' firmware. */
  @log
  navigateToNativeOtaPage(url: string) {
    return this.native().navigateToNativeOtaPage(url);
  }
}

export const Wearable = new IWearableModule();

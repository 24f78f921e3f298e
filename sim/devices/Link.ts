import type { DeviceType } from '@/app/config/DeviceType';
import { State } from '@/app/config/watchLink';
import type { FoundDevice, WantedDevice, WearableEvents } from '@/device/contract/link';
import type { Device } from './Device';
import type { Devices } from './Devices';
import { capabilitiesOf, models } from './models';

/** How long a connect takes, in ms. */
const connecting = { 'at once': 700, late: 20_000 };
const OUT_OF_REACH = 3000;

/** The phone's Bluetooth: it finds devices and links to one at a time. Every change of its state is an event. */
export class Link {
  state = State.DISCONNECTED;
  /** The model that the app set; its devices alone are found. */
  model: DeviceType | undefined;
  device: Device | undefined;
  isScanning = false;
  found: FoundDevice[] = [];
  scanSeconds = 30;
  /** What the app hears when it asks whether the phone reconnects by itself. */
  reconnectsByItself = false;
  /** The address with which the app opened the phone's own page for the earbuds' firmware. */
  otaPage = '';

  /** Each stands for what the link or the scan was last asked to do, and ends what waits for an earlier one. */
  private attempt = {};
  private scanned = {};
  private isEnding = false;
  private last: WantedDevice = {};

  private readonly bluetooth;

  constructor(private readonly devices: Devices) {
    this.bluetooth = devices.kept('bluetooth.json', { isOn: true });
  }

  get isBluetoothOn(): boolean {
    return this.bluetooth.get().isOn;
  }

  /** The app ended: the next one finds a phone that is linked to nothing. */
  reset(): void {
    this.attempt = {};
    this.scanned = {};
    this.letGo();
    this.state = State.DISCONNECTED;
    this.model = undefined;
    this.isScanning = false;
    this.otaPage = '';
  }

  setModel(model: DeviceType): boolean {
    if (!(model in models)) return false;
    this.model = model;
    return true;
  }

  get capabilities(): string[] {
    return capabilitiesOf(this.model);
  }

  setBluetooth(on: boolean): void {
    if (on === this.isBluetoothOn) return;
    this.bluetooth.set({ isOn: on });
    this.emit('BluetoothStateEvent', on);
    if (on) return;
    this.end();
    this.scan(false);
  }

  /** Goes into the state and tells the app. Scripts of a test's own are made of this and of `join`. */
  report(state: State): void {
    this.state = state;
    if (state !== State.CONNECTED) this.letGo();
    if (state === State.DISCONNECTED) this.isEnding = false;
    this.emit('ConnectStateEvent', state);
  }

  /** The device is linked, from now on. */
  join(device: Device): void {
    this.letGo();
    this.device = device;
    device.linkBegan();
    this.devices.pickUp(device.name);
    this.report(State.CONNECTED);
  }

  connect(wanted = this.last): void {
    this.last = wanted;
    const device = this.devices.find(wanted);
    if (device && device === this.device) {
      this.report(State.CONNECTED);
      return;
    }
    if (this.state === State.CONNECTED) this.report(State.DISCONNECTING);
    if (this.state === State.DISCONNECTING || this.isEnding) this.report(State.DISCONNECTED);
    if (this.state !== State.CONNECTING) this.report(State.CONNECTING);
    void this.reach(device);
  }

  private async reach(device: Device | undefined): Promise<void> {
    const attempt = (this.attempt = {});
    const isReachable = () => this.isBluetoothOn && device?.manners.inRange;
    const manner = isReachable() ? device?.manners.connects : undefined;
    if (manner === 'never') return;
    await this.devices.later(manner ? connecting[manner] : OUT_OF_REACH);
    if (attempt !== this.attempt) return;
    if (device && isReachable()) this.join(device);
    else this.report(State.DISCONNECTED);
  }

  /** Ends the link or gives a connect up, whoever wants it. */
  end(): void {
    if (this.state === State.CONNECTED) this.report(State.DISCONNECTING);
    else if (this.state !== State.CONNECTING) return;
    void this.ended();
  }

  private async ended(): Promise<void> {
    const attempt = (this.attempt = {});
    this.isEnding = true;
    await this.devices.later(150);
    if (attempt === this.attempt) this.report(State.DISCONNECTED);
  }

  private letGo(): void {
    const { device } = this;
    this.device = undefined;
    device?.linkEnded();
  }

  scan(on: boolean): void {
    const wasScanning = this.isScanning;
    const scanned = (this.scanned = {});
    this.isScanning = on && this.isBluetoothOn;
    if (on || wasScanning) this.emit('ScanStateEvent', { isScanning: this.isScanning });
    if (!this.isScanning) return;
    this.found = [];
    // On a busy machine the many short waits of the look take longer than the one long wait.
    void Promise.all([this.look(scanned), this.devices.later(this.scanSeconds * 1000)]).then(() => {
      if (scanned === this.scanned) this.scan(false);
    });
  }

  private async look(scanned: object): Promise<void> {
    for (const device of this.devices.around) {
      if (device.type !== this.model) continue;
      await this.devices.later(500);
      if (scanned !== this.scanned) return;
      this.notice(device);
    }
  }

  /** A scan finds the device, unless it is linked and therefore silent. */
  notice(device: Device): void {
    const isKnown = this.found.some(({ uuid }) => uuid === device.record.uuid);
    if (!this.isScanning || isKnown || device.type !== this.model || device === this.device) return;
    this.found = [...this.found, device.record];
    this.emit('ScanDeviceEvent', this.found);
  }

  /** The phone's own page for the earbuds' firmware. */
  showOtaPage(address: string): void {
    this.otaPage = address;
    this.devices.changed();
  }

  private emit<Event extends keyof WearableEvents>(event: Event, payload: WearableEvents[Event]) {
    this.devices.emit('WearableModule', event, payload);
    this.devices.changed();
  }
}

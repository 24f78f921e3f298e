import { ScaleEvent, ScaleStatusEvent as Status } from '@/app/config/scaleLink';
import type {
  FoundScale,
  SmartHomeEvents,
  SmartHomePersonalInfo,
} from '@/scale/services/link/contract';
import type { Phone } from '../../phone/Phone';
import { Visit, type Mishap } from './Visit';

/** What the app has handed over for the next thing that is done with a scale. */
export interface Handed {
  person?: SmartHomePersonalInfo;
  wifi?: { ssid: string; password: string };
  serverUrl?: string;
  otaUrl?: string;
}

/** The phone's Bluetooth as scales use it: it finds them, and visits one at a time. */
export class ScaleLink {
  /** The app has said which kind of device it wants. */
  isReady = false;
  isLogging = false;
  handed: Handed = {};
  scanSeconds = 30;
  found: FoundScale[] = [];
  visit: Visit | undefined;
  /** What goes wrong at the next visit. */
  mishap: Mishap | undefined;
  /** Stands for the running scan. */
  private scanned: object | undefined;

  constructor(private readonly phone: Phone) {}

  /** The app ended, and with it all that it had said. */
  reset(): void {
    this.visit?.end();
    this.scanned = undefined;
    this.isReady = false;
    this.handed = {};
  }

  /** An iPhone asks for the permission at the first use. Android knows one from its 12 on, and refuses without it. */
  get mayBegin(): boolean {
    const { os, apiLevel } = this.phone.state;
    return os === 'ios' || apiLevel < 31 || this.phone.permissions.isGranted('BLUETOOTH_SCAN');
  }

  get isAllowed(): boolean {
    return this.phone.permissions.answerOf('Nearby devices') === 'granted';
  }

  get isUsable(): boolean {
    return this.isReady && this.isAllowed && this.phone.devices.link.isBluetoothOn;
  }

  get isScanning(): boolean {
    return this.scanned !== undefined;
  }

  scan(on: boolean): void {
    this.scanned = on && this.isUsable ? {} : undefined;
    this.emit('ScanStateEvent', { isScanning: this.isScanning });
    if (this.scanned) void this.look(this.scanned);
  }

  private async look(scanned: object): Promise<void> {
    const { scales, devices } = this.phone;
    const over = Visit.wait(devices, this.scanSeconds * 1000);
    for (let count = 0; count <= scales.all.length; count += 1) {
      await Visit.wait(devices, count === 0 ? 300 : 700);
      if (scanned !== this.scanned || !this.isUsable) break;
      this.found = scales.all.slice(0, count).map(({ record }) => record);
      this.emit('ScanDeviceEvent', this.found);
    }
    await over;
    if (scanned === this.scanned) this.scan(false);
  }

  /** Connects to the scale and does the work there. Everything that comes of it is reported. */
  open({ mac }: FoundScale, work: (visit: Visit) => Promise<void>): void {
    this.visit?.end();
    const scale = this.phone.scales.find(mac);
    if (!scale) throw new Error(`There is no scale ${mac}`);
    const visit = new Visit(this.phone, scale, this.mishap, () => {
      if (this.visit === visit) this.visit = undefined;
      this.phone.changed();
    });
    this.visit = visit;
    this.mishap = undefined;
    this.phone.scales.pickUp(mac);
    visit.run(async () => {
      if (visit.mishap === 'silent') return;
      await visit.tell(Status.STATE_CONNECTING);
      if (!this.isUsable) return visit.fail(ScaleEvent.EVENT_BLE_CONNECT_FAIL);
      await visit.tell(Status.STATE_CONNECTED);
      if (visit.mishap === 'disconnects') return visit.fail(Status.STATE_LINK_LOSS);
      await work(visit);
    });
  }

  private emit<Event extends keyof SmartHomeEvents>(event: Event, payload: SmartHomeEvents[Event]) {
    this.phone.emit('SmartHomeModule', event, payload);
  }
}

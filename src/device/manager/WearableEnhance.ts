import { log } from '@/app/calls/log';
import { State } from '@/app/config/watchLink';
import { within } from '@/app/net/within';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { noop } from '@/app/utils/wrappers/noop';
import { hostOS } from '@/platform/host';
import type { FoundDevice } from '../contract/link';
import { isInFront } from '../inFront';
import { linkedDevice, wasLinked } from '../link/followLink';
import { Wearable } from '../link/Wearable';
import { WearableEvent } from '../link/WearableEvent';
import type { Attempt } from './Attempt';
import { linkBecomes, linkState } from './linkChanges';
import { isAnother, isMac, matchDevice } from './matchDevice';

type Device = Partial<WearableDevice>;

const { CONNECTED, CONNECTING, DISCONNECTED } = State;
const CONNECT_TIMEOUT = 30_000;
const SETUP_TIMEOUT = 30_000;
const DISCONNECT_TIMEOUT = 10_000;
/** A device that is there shows itself every other second. */
const SEARCH_TIMEOUT = 10_000;
/** Between two searches of the tries that follow one another. */
const SEARCH_PAUSE = 60_000;

const needScan = ({ uuid, name }: Device): boolean =>
  !uuid ||
  !name ||
  (hostOS() === 'android' && !isMac(uuid)) ||
  Wearable.deviceSpecify().needScanBeforeConnect();

/** Does with the link what takes several steps, and answers once it is done. */
class IWearableEnhance {
  private readonly loans = new Set<object>();
  private lastSearch = 0;

  displayName(): string {
    return 'WearableEnhance';
  }

  /**
   * Leaves scanning to others until the answered function is called. A phone names what is found alike, whoever looks for
   * it, so a scan that is asked for meanwhile finds nothing.
   */
  async lendScan(): Promise<() => void> {
    const loan = {};
    this.loans.add(loan);
    await Wearable.scan(false).catch(noop);
    return () => void this.loans.delete(loan);
  }

  scan(onDevices: (found: FoundDevice[]) => void, onEnd: () => void = noop): void {
    if (this.loans.size > 0) return onEnd();
    const devices = WearableEvent.addListener('ScanDeviceEvent', onDevices);
    const state = WearableEvent.addListener('ScanStateEvent', ({ isScanning }) => {
      if (!isScanning) end();
    });
    const end = () => {
      devices.remove();
      state.remove();
      onEnd();
    };
    Wearable.scan(true).catch(end);
  }

  stopScan(): void {
    if (this.loans.size === 0) Wearable.scan(false).catch(noop);
  }

  /**
   * Links the device and makes it ready for calls. Answers null when it can't be reached, and false when it was reached
   * and can't be set up. Without a scan, the device is taken as it was given.
   */
  @log
  async smartConnect(
    device: Device,
    attempt: Attempt,
    noNeedScan = false,
  ): Promise<Device | null | false> {
    // An iPhone links nothing whose identifier it doesn't know, whatever else is known of it.
    const scans = !device.uuid || (needScan(device) && !noNeedScan);
    const connected = scans
      ? await this.connectWithScan(device, attempt)
      : ((await this.connect(device, attempt)) ??
        (noNeedScan ? null : await this.connectAnew(device, attempt)));
    if (!connected) return null;
    if (await attempt.until(within(SETUP_TIMEOUT, Wearable.setupProtocol(), false)))
      return connected;
    const isLost = (await attempt.until(linkState())) !== CONNECTED;
    await attempt.until(this.doDisconnect());
    return isLost ? null : false;
  }

  /** Ends the link, or whatever is under way to one. */
  @log
  disconnect(): Promise<boolean> {
    this.stopScan();
    return this.doDisconnect(true);
  }

  private async connectWithScan(device: Device, attempt: Attempt): Promise<Device | null> {
    if (await attempt.until(this.isLinkedTo(device))) return device;
    try {
      const found = await attempt.until(this.scanDevice(device));
      // One that stays silent may still answer to its name.
      const wanted = found ?? (device.name ? device : null);
      return wanted && (await this.connect(wanted, attempt));
    } finally {
      this.stopScan();
    }
  }

  /**
   * Each iPhone has identifiers of its own, and one that was set up with another's data knows that one's. It finds nothing
   * in the background, and needn't look for what it has linked before.
   */
  private async connectAnew(device: Device, attempt: Attempt): Promise<Device | null> {
    if (hostOS() === 'android' || !isInFront() || wasLinked(device)) return null;
    if (attempt.isLasting && Math.abs(Date.now() - this.lastSearch) < SEARCH_PAUSE) return null;
    if (!(await attempt.until(Wearable.isBluetoothOpen()))) return null;
    this.lastSearch = Date.now();
    try {
      const search = within(SEARCH_TIMEOUT, this.scanDevice(device), null);
      const found = await attempt.until(search);
      return found && (await this.connect(found, attempt));
    } finally {
      this.stopScan();
    }
  }

  /** The device with what a scan tells of it. The scan goes on. */
  private async scanDevice(wanted: Device): Promise<Device | null> {
    if (!(await Wearable.isBluetoothOpen())) return null;
    return new Promise((resolve) => {
      this.scan(
        (devices) => {
          const found = devices.find((each) => matchDevice(wanted, each));
          if (found) resolve({ ...wanted, ...found, mac: found.mac || wanted.mac });
        },
        () => resolve(null),
      );
    });
  }

  private async isLinkedTo(device: Device): Promise<boolean> {
    if ((await linkState()) !== CONNECTED) return false;
    const current = await Wearable.getCurrentDevice();
    return !current || matchDevice(device, current);
  }

  private async connect(device: Device, attempt: Attempt): Promise<Device | null> {
    if (!(await attempt.until(Wearable.isBluetoothOpen()))) return null;
    if (await attempt.until(this.isLinkedTo(device))) return device;
    // Another device, or what an earlier attempt left behind.
    const isFree = (await attempt.until(linkState())) === DISCONNECTED;
    if (!isFree && !(await attempt.until(this.doDisconnect(true)))) return null;

    const outcome = linkBecomes([CONNECTED, DISCONNECTED], CONNECT_TIMEOUT);
    const asked = Wearable.connect(device).then(
      () => outcome,
      () => DISCONNECTED,
    );
    const state = await attempt.until(Promise.race([outcome, asked]));
    const isStranger = state === CONNECTED && isAnother(device, linkedDevice());
    if (!state || isStranger) await attempt.until(this.doDisconnect(true));
    return state === CONNECTED && !isStranger ? device : null;
  }

  private async doDisconnect(byApp = false): Promise<boolean> {
    const before = await linkState();
    if (before === DISCONNECTED) {
      Wearable.disconnect(byApp).catch(noop);
      return true;
    }
    const outcome = linkBecomes([CONNECTED, DISCONNECTED], DISCONNECT_TIMEOUT);
    Wearable.disconnect(byApp).catch(noop);
    const state = (await outcome) ?? (await linkState());
    // It came up just before it could be told not to.
    if (state === CONNECTED && before === CONNECTING) return this.doDisconnect(byApp);
    return state === DISCONNECTED;
  }
}

export const WearableEnhance = new IWearableEnhance();

import { AppConstants } from '@/app/config/AppConstants';
import { DeviceType } from '@/app/config/DeviceType';
import { ORYNE } from '@/app/config/productIds';
import { AppStorage } from '@/app/store/AppStorage';
import { stateStore } from '@/app/store/stateStore';
import type {
  CurrentDevice,
  LatestFirmwares,
  WearableDevice,
} from '@/app/store/types/WearableDevice';
import { isOrynePremiumOnIos } from '@/app/utils/models/earbudsNames';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { Wearable } from '@/device/link/Wearable';
import { pairedNamed } from '@/device/pairing/pairedList';
import { pairDeviceAction } from '@/device/pairing/pairDeviceAction';
import { deleteFile } from '@/platform/storage/files';
import { downloadFirmware } from '../firmware/downloadFirmware';
import { getLatestFirmwares, getOryneFirmwareVersion, offerIn } from '../firmware/firmwareService';
import type { Amount } from '../firmware/updateState';
import { registeredId } from '../pairing/registeredId';
import { recordVersion } from './recordVersion';

export enum OTA_SIDE {
  NONE = -1,
  LEFT,
  RIGHT,
}

export enum CheckingState {
  checking,
  noUpdate,
  haveUpdate,
  error,
  versionUnsupport,
  batteryLow,
}

export type Earbud = Partial<WearableDevice>;

interface Update {
  product: string;
  version: string;
  offer: LatestFirmwares;
}

const LOW_BATTERY = 3500;
/** For each two digits of a serial number, the highest that earbuds have which only a computer can update. */
const SERIAL_THRESHOLDS = [1, 2, 2, 2, 8, 1];

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const firstField = (version: string | 0) => Number.parseInt(String(version), 10) || 0;

export const checkVersionWhetherCanUpdate = (serial = ''): boolean =>
  serial.length >= 12 &&
  SERIAL_THRESHOLDS.some(
    (most, at) => Number.parseInt(serial.slice(2 * at, 2 * at + 2), 10) > most,
  );

async function getUpdatedFirmwareFromServer(
  product: string,
  installed: string | 0,
): Promise<Update | undefined> {
  const { oryneProductNameForApi, orynePremiumProductNameForApi } = AppConstants;
  if (product !== oryneProductNameForApi && product !== orynePremiumProductNameForApi)
    return undefined;
  const offer = offerIn(await getLatestFirmwares(product, { PixArt: String(installed) }));
  const version = offer?.firmwares[0]?.version;
  return offer && version ? { product, version, offer } : undefined;
}

/** The current watch has left for the earbuds, even if they were only looked for. */
async function giveWatchBack(): Promise<void> {
  const device = (await AppStorage.getStorage())?.device;
  if (device && Wearable.type === DeviceType.Oryne && pairedNamed(device.name))
    await ble.connect({ device, reconnect: true, log: 'the earbuds are updated' });
}

/** One update of a pair of earbuds by an iPhone: the left one, then the right one with the same package. */
export class OryneOtaManager {
  private static iManager: OryneOtaManager | undefined;

  static manager(): OryneOtaManager {
    return (OryneOtaManager.iManager ??= new OryneOtaManager());
  }

  private currOtaSide = OTA_SIDE.NONE;
  private scanListener: ((found: Earbud[], isFinished: boolean) => void) | undefined;
  private update: Update | undefined;
  private filePath: string | undefined;
  /** Kept from the checks: an updated earbud starts again, and can't be asked then. */
  private readonly ids: { left?: string; right?: string } = {};

  get side(): 'left' | 'right' {
    return this.currOtaSide === OTA_SIDE.RIGHT ? 'right' : 'left';
  }

  /** The next update begins anew, with the left earbud. */
  exitFota(): void {
    if (OryneOtaManager.iManager !== this) return;
    OryneOtaManager.iManager = undefined;
    this.dropPackage();
    giveWatchBack().catch(noop);
  }

  /** Tells of the earbuds of this side, until the scan ends or `resetOTA` ends it. */
  scanDevices(listener: (found: Earbud[], isFinished: boolean) => void): void {
    this.scanListener = listener;
    const mark = this.side === 'right' ? 'bler' : 'blel';
    // The right one gets the package of the left one.
    const product = this.side === 'right' && this.update?.product;
    const isWanted = ({ name = '' }: Earbud) =>
      ['oryne_', mark].every((part) => name.toLowerCase().includes(part)) &&
      (!product || isOrynePremiumOnIos(name) === product);
    // No scan finds an earbud that is still linked from the last try, or is linked meanwhile by a choice that was left.
    const linkedNow = (): Earbud[] => {
      const { isConnect, name, mac, uuid } = stateStore.getState().local.device;
      return isConnect ? [{ name, mac, uuid }] : [];
    };
    let scanned: Earbud[] = [];

    const tell = (isFinished: boolean) => {
      if (this.scanListener !== listener) return;
      if (isFinished) this.scanListener = undefined;
      const linked = linkedNow();
      const others = scanned.filter((each) => !linked.some((one) => one.uuid === each.uuid));
      listener([...linked, ...others].filter(isWanted), isFinished);
    };
    const hear = (found: Earbud[]) => {
      scanned = found;
      tell(false);
    };
    tell(false);
    ble
      .scan(ORYNE, hear, () => tell(true), true)
      .then(
        (hasBegun) => {
          if (!hasBegun) tell(true);
          else if (!this.scanListener) ble.forceCloseScan();
        },
        () => tell(true),
      );
  }

  resetOTA(): void {
    if (this.scanListener) ble.forceCloseScan();
    this.scanListener = undefined;
  }

  /** Connects the earbud and registers it for the account. */
  async connect(earbud: Earbud): Promise<boolean> {
    const device: Earbud = { ...earbud, type: ORYNE };
    const connected = await ble.connect({ device, log: '===Oryne Connecting...===' });
    if (connected)
      void stateStore.dispatch(pairDeviceAction({ ...connected, id: registeredId(connected, {}) }));
    return Boolean(connected);
  }

  checkingNewUpdate(device: CurrentDevice): Promise<CheckingState> {
    return this.check(device).catch(() => CheckingState.error);
  }

  /** Fails unless the whole package came, and is the one that was announced. */
  async downloadPackage(tell: (amount: Amount) => void, signal: AbortSignal): Promise<void> {
    if (!this.update) throw new Error('No update was found');
    let percent = 0;
    const show = (progress: number) => tell({ progress, total: 100 });
    this.filePath = await downloadFirmware(
      this.update.offer,
      (received, expected) => {
        if (expected > 0) show((percent = Math.floor((100 * received) / expected)));
      },
      signal,
    );
    if (signal.aborted) return this.dropPackage();
    if (percent > 0) return;
    // It came without a word of its progress.
    for (const progress of [50, 100]) {
      show(progress);
      await wait(500);
    }
  }

  async gotoFota(
    resultCb: (isInstalled: boolean) => void,
    progressCb: (amount: Amount) => void,
  ): Promise<void> {
    if (!this.filePath) return resultCb(false);
    await ble.fota({ filePath: this.filePath, info: this.side, progressCb, resultCb });
  }

  /** The earbud has its firmware: it is the right one's turn, or all is done. */
  async endFota(): Promise<void> {
    if (this.side === 'left') {
      this.currOtaSide = OTA_SIDE.RIGHT;
      return;
    }
    await this.pushLastestVersionToServer();
    this.exitFota();
  }

  private async check(device: CurrentDevice): Promise<CheckingState> {
    const { side } = this;
    const information = await ble.getDeviceInfo();
    const id = information?.macAddress && registeredId(device, information);
    if (!id) return CheckingState.error;
    if (!checkVersionWhetherCanUpdate(information.serialNumber))
      return CheckingState.versionUnsupport;
    const battery = await ble.getBattery();
    if (battery !== undefined && battery <= LOW_BATTERY) return CheckingState.batteryLow;
    this.ids[side] = id;
    // The left one's check has decided for both.
    if (side === 'right') return CheckingState.haveUpdate;

    const recorded = await getOryneFirmwareVersion(id);
    const latest = await getUpdatedFirmwareFromServer(
      isOrynePremiumOnIos(device.name ?? ''),
      recorded,
    );
    if (!latest) return CheckingState.error;
    if (firstField(recorded) >= firstField(latest.version)) return CheckingState.noUpdate;
    this.update = latest;
    return CheckingState.haveUpdate;
  }

  private async pushLastestVersionToServer(): Promise<boolean> {
    return this.update ? recordVersion(Object.values(this.ids), this.update.version) : false;
  }

  private dropPackage(): void {
    if (this.filePath) deleteFile(this.filePath).catch(noop);
    this.filePath = undefined;
  }
}

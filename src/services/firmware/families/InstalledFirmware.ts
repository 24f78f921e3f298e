import type { LatestFirmwares } from '@/app/store/types/WearableDevice';
import type { DeviceInfo } from '@/device/contract/device';
import type { FirmwareItems } from '../firmwareService';

/** What the record of the device gets to hold beside an offer. Without a text there is nothing newer. */
export interface Judgement {
  /** The offered version as people read it. */
  versionTxt?: string;
  /** Of earbuds the offered version itself. */
  version?: string;
}

/** What is installed on a device, as its family of products tells it. */
export interface InstalledFirmware {
  items: FirmwareItems;
  /** The device's name at the firmware service. */
  product: string;
  /** Compares an answer of the service with what is installed. An answer that tells nothing leaves the record alone. */
  judge: (latest: LatestFirmwares) => Judgement | undefined;
}

export interface ConnectedDevice {
  productId: string;
  /** The firmware text, in the form of its family. */
  firmware: string;
  info: DeviceInfo;
}

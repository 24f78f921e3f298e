import type { ProductId } from '@/app/config/productIds';

/** What a device is by product; empty for one that this app doesn't know. */
export type DeviceProduct = ProductId | '';

/** A watch or earbuds, as the paired list and the phone's storage hold it. */
export interface WearableDevice {
  /** Its id at the pairing service: the serial number or the MAC address. */
  id: string;
  type: DeviceProduct;
  name: string;
  mac: string;
  /** On Android the MAC address; on iOS null until a scan finds the device. */
  uuid: string | null;
  rssi?: number;
  bluetoothDevice?: unknown;
}

/** One part of a firmware offer. */
export interface FirmwareEntry {
  item: string;
  product: string;
  version: string;
  url: string;
  md5: string;
  versionTxt: string;
}

/** What the firmware service offers for a watch. */
export interface LatestFirmwares {
  globalUrl: string;
  firmwares: FirmwareEntry[];
}

/** The current device, with what is known of its link. Empty before the first one. */
export interface CurrentDevice extends Partial<WearableDevice> {
  isConnect?: boolean;
  reconnect?: boolean;
  syncTime?: number;
  fota?: LatestFirmwares;
  versionTxt?: string;
  /** Of earbuds the offered version. */
  version?: string;
}

/** What the pairing service is told of a device. */
export interface PairingBody {
  serialNumber?: string;
  product: string;
  deviceName: string;
  macAddress: string;
}

import type {
  FotaEventType,
  ScaleMeasureStatus,
  ScaleStatusEvent,
  ScaleStatusEventType,
  SmartHomeConnectState,
  SmartHomeDeviceType,
} from '@/app/config/scaleLink';
import type { ScaleScreenSettings } from '../records';

// What the host app's modules for scales take and tell.

/** A scale that a scan has found. */
export interface FoundScale {
  name: string;
  mac: string;
  uuid: string;
}

/** What the scale knows a person by. */
type Keys = [userIndex: number, userKey: string, secretKey: string];

export interface SmartHomeModule {
  init: (type: SmartHomeDeviceType) => boolean;
  initProtocol: () => boolean;
  enableBleNotify: () => boolean;
  isBluetoothOpen: () => boolean;
  getBluetoothPowerState: () => number;
  scan: (on: boolean) => void;
  setScanTimeout: (seconds: number) => void;
  isScanning: () => boolean;
  devices: () => FoundScale[];
  connect: (device: FoundScale) => void;
  disconnect: (byApp: boolean) => void;
  reconnect: () => void;
  getCurrentDevice: () => FoundScale | null;
  getState: () => SmartHomeConnectState;
  isSupportedProtocol: (name: string) => boolean;
  listSupportProtocol: () => string[];
}

export interface SmartHomeEvents {
  BluetoothStateEvent: boolean;
  ScanStateEvent: { isScanning: boolean };
  /** Every scale found so far. */
  ScanDeviceEvent: FoundScale[];
  ConnectStateEvent: SmartHomeConnectState;
}

/** Each of these only starts something: what comes of it, the scale reports. */
export interface ScaleConfigModule {
  connectAndRegisterNewUserWithDeleteAction: (
    device: FoundScale,
    ...more: [
      ...Keys,
      isAdmin: boolean,
      latitude: number,
      longitude: number,
      isMetric: boolean,
      toDeletedUsers: unknown[],
    ]
  ) => void;
  updateWiFiConfig: (
    device: FoundScale,
    ...more: [...Keys, ssid: string, password: string, isMetric: boolean]
  ) => void;
  updateExistingUser: () => void;
  updateScreenFeatures: (screens: ScaleScreenSettings, device: FoundScale, ...keys: Keys) => void;
  reset: (device: FoundScale) => void;
  updateUserWeight: (device: FoundScale, ...more: [...Keys, isKg: boolean]) => void;
}

export type ScaleReport =
  | { type: ScaleStatusEventType.SCALE_STATUS; value: ScaleStatusEvent }
  | { type: ScaleStatusEventType.SCALE_EVENT; value: number }
  | { type: ScaleStatusEventType.SCALE_DATA; value: { type: ScaleMeasureStatus; value: unknown } };

export interface SmartHomePersonalInfo {
  accountId: string;
  isMale: boolean;
  /** Whole centimetres. */
  height: number;
  /** Whole kilograms. */
  weight: number;
  /** "YYYY-MM-DD". */
  birthday: string;
  pseudonym: string;
}

// What the next three are given, they keep for the next thing that is done with a scale.

export interface PersonalModule {
  setPersonalInfo: (
    accountId: string,
    isMale: boolean,
    height: number,
    weight: number,
    birthday: string,
    pseudonym: string,
  ) => void;
  getPersonalInfo: () => SmartHomePersonalInfo | undefined;
  getAccount: () => string;
  setAccount: (accountId: string) => void;
}

export interface ServerConfigModule {
  getServerURL: () => string;
  setServerURL: (url: string) => void;
  setOtaURL: (url: string) => void;
}

export interface WiFiConfigModule {
  setWifi: (ssid: string, password: string) => void;
  getWifiInfo: () => { ssid: string };
}

export interface FotaModule {
  getFirmwareVersion: () => string;
  fota: (file: string, info: string) => void;
}

export interface FotaReport {
  type: FotaEventType;
  value: unknown;
}

export interface LogModule {
  enableLogger: (on: boolean) => void;
}

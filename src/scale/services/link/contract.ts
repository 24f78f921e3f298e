import type {
  FotaEventType,
  ScaleMeasureStatus,
  ScaleStatusEvent,
  ScaleStatusEventType,
  SmartHomeConnectState,
  SmartHomeDeviceType,
} from '@/app/config/scaleLink';
import type { ScaleScreenSettings } from '../records';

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
  /** An iPhone counts Bluetooth as off for an app that may not use it: only `BLUETOOTH_NOT_ALLOWED` tells the two apart. */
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
  /** Never to be sent on a phone, where the app would take it for one of the watch's link. */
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

/** An event's value is its code in `ScaleEvent` less that of the first, 255. */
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

/** Keeps what it is given for the next thing that is done with a scale. */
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

/** Keeps what it is given for the next thing that is done with a scale. */
export interface ServerConfigModule {
  getServerURL: () => string;
  setServerURL: (url: string) => void;
  setOtaURL: (url: string) => void;
}

/** Keeps what it is given for the next thing that is done with a scale. */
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

/** The native modules of the scale, by name. Every operation answers later, and may fail with a text. */
export interface ScaleModules {
  SmartHomeModule: SmartHomeModule;
  SmartHomeScaleConfigProtocolModule: ScaleConfigModule;
  SmartHomePersonalProtocolModule: PersonalModule;
  SmartHomeServerConfigProtocolModule: ServerConfigModule;
  SmartHomeWiFiConfigProtocolModule: WiFiConfigModule;
  SmartHomeFotaProtocolModule: FotaModule;
  LOGProtocol: LogModule;
}

/** Their events, with what they bring. */
export interface ScaleEvents {
  SmartHomeModule: SmartHomeEvents;
  SmartHomeScaleConfigProtocolModule: { ScaleConfigEvent: ScaleReport };
  SmartHomeFotaProtocolModule: { SmartHomeFotaEvent: FotaReport };
}

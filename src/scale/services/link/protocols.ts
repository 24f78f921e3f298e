import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { ScaleEvent, ScaleStatusEventType, type ScaleStatusEvent } from '@/app/config/scaleLink';
import { nativeModule } from '@/platform/native';
import type {
  FotaReport,
  ScaleConfigModule,
  ScaleModules,
  ScaleReport,
  SmartHomePersonalInfo,
} from './contract';

// Only the firmware's calls are logged: the arguments of the others are keys and personal data.

const CONFIG = 'SmartHomeScaleConfigProtocolModule';
const FOTA = 'SmartHomeFotaProtocolModule';

export const scaleModule = <Name extends keyof ScaleModules>(name: Name) =>
  nativeModule<ScaleModules[Name]>(name);

type Args<Operation extends keyof ScaleConfigModule> = Parameters<ScaleConfigModule[Operation]>;

class ISmartHomeScaleConfigProtocolModule {
  displayName = () => 'ISmartHomeScaleConfigProtocolModule';
  native = () => scaleModule(CONFIG);

  connectAndRegisterNewUserWithDeleteAction = (
    ...args: Args<'connectAndRegisterNewUserWithDeleteAction'>
  ) => this.native().connectAndRegisterNewUserWithDeleteAction(...args);
  updateWiFiConfig = (...args: Args<'updateWiFiConfig'>) => this.native().updateWiFiConfig(...args);
  updateExistingUser = () => this.native().updateExistingUser();
  customizeScreenFeatures = (...args: Args<'updateScreenFeatures'>) =>
    this.native().updateScreenFeatures(...args);
  tarvelReset = (...args: Args<'reset'>) => this.native().reset(...args);
  updateUserWeight = (...args: Args<'updateUserWeight'>) => this.native().updateUserWeight(...args);
}

class ISmartHomePersonalProtocolModule {
  displayName = () => 'ISmartHomePersonalProtocolModule';
  native = () => scaleModule('SmartHomePersonalProtocolModule');

  setPersonalInfo(info: SmartHomePersonalInfo) {
    const { accountId, isMale, height, weight, birthday, pseudonym } = info;
    return this.native().setPersonalInfo(accountId, isMale, height, weight, birthday, pseudonym);
  }
  getPersonalInfo = () => this.native().getPersonalInfo();
  getAccount = () => this.native().getAccount();
  setAccount = (accountId: string) => this.native().setAccount(accountId);
}

class ISmartHomeServerConfigProtocolModule {
  displayName = () => 'ISmartHomeServerConfigProtocolModule';
  native = () => scaleModule('SmartHomeServerConfigProtocolModule');

  getServerURL = () => this.native().getServerURL();
  setServerURL = (url: string) => this.native().setServerURL(url);
  setOtaURL = (url: string) => this.native().setOtaURL(url);
}

class ISmartHomeWiFiConfigProtocolModule {
  displayName = () => 'ISmartHomeWiFiConfigProtocolModule';
  native = () => scaleModule('SmartHomeWiFiConfigProtocolModule');

  setWifi = (ssid: string, password: string) => this.native().setWifi(ssid, password);
  getWifiInfo = () => this.native().getWifiInfo();
}

class ISmartHomeFotaProtocolModule {
  displayName(): string {
    return 'ISmartHomeFotaProtocolModule';
  }

  native = () => scaleModule(FOTA);

  @log
  getFirmwareVersion() {
    return this.native().getFirmwareVersion();
  }

  @log
  fota(file: string, info: string) {
    return this.native().fota(file, info);
  }
}

export const SmartHomeScaleConfigProtocol = new ISmartHomeScaleConfigProtocolModule();
export const SmartHomePersonalProtocol = new ISmartHomePersonalProtocolModule();
export const SmartHomeServerConfigProtocol = new ISmartHomeServerConfigProtocolModule();
export const SmartHomeWiFiConfigProtocol = new ISmartHomeWiFiConfigProtocolModule();
export const SmartHomeFotaProtocol = new ISmartHomeFotaProtocolModule();

/** Switches the link's own log. */
export const LOGProtocol = scaleModule('LOGProtocol');

export const ScaleConfigEvent = new ProtocolEvent<ScaleReport>({
  module: CONFIG,
  eventName: 'ScaleConfigEvent',
});

// An agreed name without a caller here.
export const SmartHomeFotaEvent = new ProtocolEvent<FotaReport>({
  module: FOTA,
  eventName: 'SmartHomeFotaEvent',
});

export type ScaleCode = ScaleStatusEvent | ScaleEvent;

/** A report's status or event, in numbers that can't be taken for one another. Data has none. */
export function codeOf({ type, value }: ScaleReport): ScaleCode | undefined {
  if (type === ScaleStatusEventType.SCALE_STATUS) return value;
  if (type === ScaleStatusEventType.SCALE_EVENT) return ScaleEvent.EVENT_BLE_CONNECT_FAIL + value;
  return undefined;
}

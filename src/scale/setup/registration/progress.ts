/*
 * Holds lookup tables from a cause, be it a code of the scale or the name of a server event, to a
 * title to show or an error to end with. The tables are partial: a cause without an entry yields
 * undefined.
 */
import { ScaleEvent, ScaleStatusEvent } from '@/app/config/scaleLink';
import type { ServerRegistrationEvents } from '@/app/events/appEvents';
import type { scaleSetup } from '@/i18n/en/scaleSetup';
import type { ScaleCode } from '@/scale/services/link/protocols';

// What each report of the scale and each step at the service means for a registration.

export enum errorType {
  /**
   * The first member is 0, so a result from `failures` must be compared with undefined and not
   * tested for truthiness.
   */
  registerError,
  wifiConfigError,
  timeout,
  scaleDisconnected,
  pairWithServerFailed,
  joinWithScaleFailed,
  noAssociatedDevice,
  macAddressNotFound,
}

type Texts = typeof scaleSetup;
/**
 * Keeps the keys whose text is a single string. A key that holds a list of lines maps to never and
 * drops out, so it can't be used as a title by mistake.
 */
export type Title = { [Key in keyof Texts]: Texts[Key] extends string ? Key : never }[keyof Texts];

type Cause = ScaleCode | ServerRegistrationEvents;

/**
 * Apart from `titles`, so that measuring can be told from the other steps.
 */
export const measuringTitles: Partial<Record<Cause, Title>> = {
  [ScaleStatusEvent.STATE_START_MEASURE]: 'Measuring',
  [ScaleStatusEvent.STATE_REAL_TIME]: 'MeasuringWeight',
  [ScaleStatusEvent.STATE_BODYFAT]: 'MeasuringBodyfat',
  [ScaleStatusEvent.STATE_HEART_RATE]: 'MeasuringHeartRate',
};

/**
 * Codes of `ScaleEvent` and `ScaleStatusEvent` are keys of one object here, so they must not
 * overlap: of two equal keys the later would win.
 */
export const titles: Partial<Record<Cause, Title>> = {
  PairScaleEvent: 'ReportDeviceToServer',
  JoinScaleEvent: 'JoinScaleFromServer',
  GetScaleUserKeyAndSecretKeyEvent: 'GetUserSecruet',
  [ScaleStatusEvent.STATE_CONNECTING]: 'ScaleConnecting',
  [ScaleStatusEvent.STATE_WIFI_BLE_START_NETWORK]: 'SettingUpWifi',
  [ScaleStatusEvent.STATE_WIFI_BLE_NETWORK_SUCCESS]: 'WifiSetupCompleted',
  [ScaleEvent.EVENT_RIGST_USER_SUCCESS]: 'UserRegistrationCompleted',
  [ScaleEvent.EVENT_DELETE_USER_SUCCESS]: 'DeleteUserSuccessful',
  [ScaleEvent.EVENT_SYNC_USER_INFO_SUCCESS]: 'SyncUserInfoSuccess',
  ...measuringTitles,
};

/**
 * Several causes may share an error: a failed registration and a failed visit of a user both end
 * as `registerError`.
 */
export const failures: Partial<Record<Cause, errorType>> = {
  PairScaleFailedEvent: errorType.pairWithServerFailed,
  JoinScaleFailedEvent: errorType.joinWithScaleFailed,
  NoAssociatedDeviceEvent: errorType.noAssociatedDevice,
  MacAddressNotFoundEvent: errorType.macAddressNotFound,
  [ScaleEvent.EVENT_RIGST_USER_FAIL]: errorType.registerError,
  [ScaleEvent.EVENT_VISIT_USER_FAIL]: errorType.registerError,
  [ScaleEvent.EVENT_WIFI_BLE_NERWORK_FAIL]: errorType.wifiConfigError,
};

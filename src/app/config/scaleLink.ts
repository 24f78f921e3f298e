// The words of the phone's link to scales.

export enum SmartHomeDeviceType {
  Tarvel = 'Tarvel',
}

export enum SmartHomeConnectState {
  CONNECTING = 'CONNECTING',
  CONNECTED = 'CONNECTED',
  DISCONNECTING = 'DISCONNECTING',
  DISCONNECTED = 'DISCONNECTED',
}

/** The one power state of Bluetooth that the app knows: an iPhone's owner has kept it from the app. */
export const BLUETOOTH_NOT_ALLOWED = 3;

/** The kinds of a scale's report. */
export enum ScaleStatusEventType {
  SCALE_STATUS,
  SCALE_EVENT,
  SCALE_DATA,
}

export enum ScaleStatusEvent {
  STATE_LINK_LOSS = -1,
  STATE_DISCONNECTED = 0,
  STATE_CONNECTED = 1,
  STATE_CONNECTING = 2,
  STATE_DISCONNECTING = 3,
  STATE_START_MEASURE = 5,
  STATE_REAL_TIME = 6,
  STATE_BODYFAT = 7,
  STATE_HEART_RATE = 8,
  STATE_MEASURE_COMPLETED = 9,
  STATE_WIFI_BLE_START_NETWORK = 10,
  STATE_WIFI_BLE_NETWORK_SUCCESS = 11,
  STATE_WIFI_BLE_NETWORK_FAIL = 12,
  STATE_LOCATION_SYNC_SUCCESS = 65536,
  STATE_LOCATION_SYNC_FAIL = 65537,
}

/** A report counts its events from 0: its value is the code less the first one. */
export enum ScaleEvent {
  EVENT_BLE_CONNECT_FAIL = 255,
  EVENT_WIFI_BLE_START_NERWORK,
  EVENT_WIFI_BLE_NERWORK_SUCCESS,
  EVENT_WIFI_BLE_NERWORK_FAIL,
  EVENT_RIGST_USER_SUCCESS,
  EVENT_RIGST_USER_FAIL,
  EVENT_VISIT_USER_SUCCESS,
  EVENT_VISIT_USER_FAIL,
  EVENT_DELETE_USER_SUCCESS,
  EVENT_DELETE_USER_FAIL,
  EVENT_SYNC_USER_INFO_SUCCESS,
  EVENT_SYNC_USER_INFO_FAIL,
}

export enum ScaleMeasureStatus {
  /** With the slot that the scale gave. */
  WSPRegisterUserComplete,
  GetBatteryInfo,
  SerialNumberReceived,
}

/** The scale's own table; the watches have another of this name. */
export enum FotaEventType {
  PROGRESS,
  RESULT,
}

/** The connection states that the native link module names. */
export enum State {
  CONNECTING = 'CONNECTING',
  CONNECTED = 'CONNECTED',
  DISCONNECTING = 'DISCONNECTING',
  DISCONNECTED = 'DISCONNECTED',
}

// An agreed name without a caller here.
/** The events of the native link module. */
export enum Event {
  BluetoothStateEvent = 'BluetoothStateEvent',
  ScanStateEvent = 'ScanStateEvent',
  ScanDeviceEvent = 'ScanDeviceEvent',
  ConnectStateEvent = 'ConnectStateEvent',
}

/** The app's own link state, ordered: from `INITIALIZED` on, a model has been set up. */
export enum BleState {
  UNINITIALIZED = 0,
  DISCONNECTING = 1,
  DISCONNECT = 2,
  INITIALIZED = 3,
  CONNECTING = 4,
  CONNECTED = 5,
}

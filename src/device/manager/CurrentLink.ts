import { forgetCache } from '@/app/calls/cache';
import { sameValue } from '@/app/calls/sameValue';
import { ORYNE } from '@/app/config/productIds';
import { BleState } from '@/app/config/watchLink';
import { appEvents } from '@/app/events/appEvents';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import { stateStore } from '@/app/store/stateStore';
import type { DeviceProduct, WearableDevice } from '@/app/store/types/WearableDevice';
import { getBleState, isDelaySync, setBleState } from '../linkState';
import { BLE_LISTENER, resetBleListeners } from '../listeners';
import { localDevice } from '../localDevice';
import { newAudioSessionMonitor } from '../protocols/equalizer/actions';
import { begin, Connection } from '../sync/Connection';
import { listenerInit, openNotify } from '../sync/monitors';
import { syncConfigActions } from '../sync/syncConfigActions';
import { clearRefresh, syncDataAction, type SyncOptions } from '../sync/syncDataAction';
import { syncWithOryneConnected } from '../sync/syncWithOryneConnected';
import { noteWearer } from '../wearer';

type Device = Partial<WearableDevice>;

const keptListeners = [BLE_LISTENER.STATE, BLE_LISTENER.SCAN_DEVICE, BLE_LISTENER.SCAN_STATE];

const nothingTold = {};

/** For a device that is given up while its link lasts: what it still tells, it tells once. */
export const untilLinkEnds = [
  ...keptListeners,
  BLE_LISTENER.STEP,
  BLE_LISTENER.SLEEP,
  BLE_LISTENER.HEART_RATE,
  BLE_LISTENER.BODY_TEMP,
  BLE_LISTENER.SPORT,
];

/** The store knows of earbuds and watches apart whether one is connected. */
export const noteConnected = (productId: DeviceProduct, up: boolean) =>
  productId === ORYNE ? AppActions.isOryneConnected(up) : AppActions.isWatchConnected(up);

/** What follows from the state of the link: what the store shows of the device, and what runs while it is connected. */
export class CurrentLink {
  private connection = new Connection('');

  /** Without force, a state that already holds is no news. Without a device, the app itself has let it go. */
  updateBleState(
    state: BleState,
    device: Device | null,
    force = false,
    kept = keptListeners,
  ): void {
    if (getBleState() === state && !force) return;
    setBleState(state);
    if (state === BleState.CONNECTED) this.connected(device ?? {});
    if (state !== BleState.DISCONNECT) return;
    this.disconnected(device ?? {}, kept);
    if (device) appEvents.emit('deviceLost');
  }

  async syncConfigActions(): Promise<void> {
    if (isDelaySync()) return;
    const { connection } = this;
    if (connection.productId === ORYNE) await syncWithOryneConnected(connection);
    else await syncConfigActions(connection);
  }

  async syncDataAction(options?: SyncOptions): Promise<void> {
    await syncDataAction(this.connection, options);
  }

  /** Nobody reaches for the device any more. */
  showGivenUp(): void {
    if (!stateStore.getState().local.device.reconnect) return;
    localDevice.stored = undefined;
    stateStore.dispatch(AppActions.device.update({ reconnect: false }));
  }

  private connected(device: Device): void {
    const { type = '' } = device;
    this.connection.isOver = true;
    this.connection = new Connection(type);
    this.show(device, true);
    noteWearer();
    stateStore.dispatch(noteConnected(type, true));
    if (type === ORYNE) begin(newAudioSessionMonitor)();
    begin(() => this.syncConfigActions())();
    if (type === ORYNE) return;
    listenerInit(this.connection);
    begin(openNotify)();
  }

  private disconnected(device: Device, kept: readonly BLE_LISTENER[]): void {
    this.connection.isOver = true;
    this.show(device, false);
    stateStore.dispatch(AppActions.deviceInformation(nothingTold));
    stateStore.dispatch(AppActions.firmwareInformation(''));
    AppStorage.setStorage({ firmwareInformation: '' }).catch(() => {});
    clearRefresh();
    resetBleListeners(kept);
  }

  private show(device: Device, isConnect: boolean): void {
    const { device: shown } = stateStore.getState().local;
    const { name, reconnect, syncTime } = shown;
    const isAnother = name !== device.name;
    localDevice.stored = undefined;
    // One that was out of hand may have been with another phone, or was reset.
    if (isAnother) for (const each of [name, device.name]) if (each) forgetCache(each);
    const ended = reconnect ? { reconnect: false } : undefined;
    const known = syncTime && !isAnother ? { syncTime } : undefined;
    const next = { ...device, ...known, isConnect, ...ended };
    // The phone writes the whole state at each change, and a watch that is away is tried hundreds of times an hour.
    if (!sameValue(next, shown)) stateStore.dispatch(AppActions.device.fill(next));
  }
}

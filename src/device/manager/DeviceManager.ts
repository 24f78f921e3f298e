import { products } from '@/app/config/products';
import { ORYNE } from '@/app/config/productIds';
import { BleState, State } from '@/app/config/watchLink';
import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import { stateStore } from '@/app/store/stateStore';
import type { DeviceProduct, WearableDevice } from '@/app/store/types/WearableDevice';
import { noop } from '@/app/utils/wrappers/noop';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { Toast } from '@/ui/overlays/Toast';
import { canActive } from '../canActive';
import type { FoundDevice } from '../contract/link';
import { linkedDevice } from '../link/followLink';
import { Wearable } from '../link/Wearable';
import { WearableEvent } from '../link/WearableEvent';
import { bleConnectLogger, bleDisconnectLogger } from '../linkLogs';
import { getBleState, initSupportProtocol, isConnected, setBleState } from '../linkState';
import { addBleListeners, BLE_LISTENER, resetBleListeners } from '../listeners';
import { localDevice } from '../localDevice';
import { listEarbuds, moveToFront } from '../pairing/pairedList';
import { transferEnded } from '../protocols/firmware/actions';
import { linkConfirm } from '../protocols/linkConfirm/actions';
import { ResetProtocol } from '../protocols/reset/ResetProtocol';
import { forgetWatch } from '../sync/defaults';
import { Attempt } from './Attempt';
import { CurrentLink, noteConnected, untilLinkEnds } from './CurrentLink';
import { KeepConnection } from './KeepConnection';
import { KeepConnectionIOS } from './KeepConnectionIOS';
import { linkState } from './linkChanges';
import { isAnother, matchDevice } from './matchDevice';
import { WearableEnhance } from './WearableEnhance';

type Device = Partial<WearableDevice>;

export interface ConnectRequest {
  device?: Device;
  /** Whether the wearer has to agree on the watch. */
  confirm?: boolean;
  /** Goes on trying when the device can't be reached now. */
  reconnect?: boolean;
  /** Why, for the log. */
  log: string;
  noNeedScan?: boolean;
}

/** An iPhone links earbuds only to update them. The watch that leaves for them stays the current one at the next start. */
const isGuest = (device: Device | null) => hostOS() === 'ios' && device?.type === ORYNE;

const bleStates: Record<State, BleState> = {
  [State.CONNECTING]: BleState.CONNECTING,
  [State.CONNECTED]: BleState.CONNECTED,
  [State.DISCONNECTING]: BleState.DISCONNECTING,
  [State.DISCONNECTED]: BleState.DISCONNECT,
};

/**
 * The one owner of the link to the current device. One thing at a time is wanted of the link: a connect ends the one
 * before it, a disconnect ends any. While either runs, it alone decides what the app gets to know; at all other times the
 * app follows the link.
 */
export class DeviceManager {
  readonly current = new CurrentLink();
  /** The model that the link is set to, by product id. */
  private deviceType: DeviceProduct | undefined;
  /** The device that is connected or wanted; nobody's link is kept without it. */
  private preferDevice: Device | null = null;
  private attempt: Attempt | undefined;
  private ending: Promise<boolean> | undefined;
  private hasSignedOut = false;
  /** The device couldn't be set up, and nobody has looked for another since. */
  private isGivenUp = false;

  private readonly keepConnection = new KeepConnection(
    () => this.isProcessConnect,
    (device) => {
      this.hold(device);
      stateStore.dispatch(AppActions.device.update({ uuid: device.uuid }));
      initSupportProtocol().catch(noop);
    },
  );
  private readonly keepConnectionIOS = new KeepConnectionIOS((device) => {
    // Earbuds that are looked for keep the link until they are updated.
    if (this.isProcessConnect || this.keepConnection.isTrying) return;
    if (this.deviceType === ORYNE && !this.isGivenUp) return;
    const log = '===== IOS AUTO CONNECTTING...====';
    void this.connect({ device, reconnect: this.isGivenUp, log });
  });

  /** A scan ends by itself after so many seconds. */
  constructor(private readonly timeout: number) {
    if (!isConnected()) stateStore.dispatch(AppActions.device.update({ isConnect: false }));
  }

  /** Leaves the link to another manager. */
  retire(): void {
    this.attempt?.end();
    this.keepConnection.enable(false);
    this.keepConnectionIOS.stop();
    resetBleListeners();
  }

  /** Whether there is a current device, or a wanted one. */
  get isTaken(): boolean {
    // The phone may have linked it by itself since it was given up.
    const isWanted = !this.isGivenUp || isConnected();
    return Boolean(this.attempt ?? (isWanted && this.preferDevice));
  }

  private get isProcessConnect(): boolean {
    return Boolean(this.attempt ?? this.ending);
  }

  /** Answers the connected device, or false: also when something else was wanted of the link meanwhile. */
  async connect(request: ConnectRequest): Promise<WearableDevice | false> {
    const { device, log } = request;
    bleConnectLogger.log(`${log}: ${JSON.stringify(device)}`);
    const type = device?.type;
    // What began before a sign-out may get here after it.
    const isForNobody = this.hasSignedOut && stateStore.getState().account.status !== 'authorized';
    if (!type || isForNobody) return false;
    const before = this.attempt;
    before?.end();
    this.keepConnection.pause();
    const isReachedFor = before?.isLasting && matchDevice(device, before.device);
    const attempt = new Attempt(device, request.reconnect || isReachedFor);
    this.attempt = attempt;
    this.isGivenUp = false;
    try {
      return await this.link({ ...device, type }, request, attempt);
    } catch {
      return false;
    } finally {
      if (this.attempt === attempt) this.leaveToItself();
    }
  }

  /** Unless told otherwise, the device is forgotten too. The link stands until what is to end before it has. */
  disconnect(reason: string, forget = true, before?: Promise<void>): Promise<boolean> {
    bleDisconnectLogger.log(reason);
    this.attempt?.end();
    this.attempt = undefined;
    return this.end(forget, before);
  }

  /**
   * Wants no device from this moment on, however long its link takes to end: it takes the rest of its firmware first. It
   * stays stored for the next sign-in.
   */
  signOut(): Promise<boolean> {
    this.hasSignedOut = true;
    this.preferDevice = null;
    this.keepConnection.enable(false);
    this.current.updateBleState(BleState.DISCONNECT, null, true, untilLinkEnds);
    return this.disconnect('退出登录', false, transferEnded());
  }

  /** Puts the watch back to how it left the factory, and leaves it. False when it refused or never heard of it. */
  reset = canActive(async (): Promise<boolean> => {
    const watch = this.preferDevice ?? {};
    let isSent = false;
    try {
      await ResetProtocol.reset(() => (isSent = true));
    } catch {
      // A watch that is being reset may well go without a word.
      if (!isSent || (await linkState()) === State.CONNECTED) {
        Toast.show(i18n.t('errorReset'));
        return false;
      }
    }
    await forgetWatch(watch).catch(noop);
    void this.disconnect('重置操作');
    return true;
  }, 'IResetProtocol');

  /** False while a device is connected, unless forced. */
  async scan(
    productId: DeviceProduct,
    onDevices: (found: FoundDevice[]) => void,
    onEnd?: () => void,
    force = false,
  ): Promise<boolean> {
    if (isConnected() && !force) return false;
    this.isGivenUp = false;
    await this.ending;
    if (!(await this.init(productId))) return false;
    WearableEnhance.scan(onDevices, onEnd);
    return true;
  }

  closeScan(): void {
    WearableEnhance.stopScan();
  }

  async connectFakeOryne(): Promise<void> {
    stateStore.dispatch(listEarbuds());
    stateStore.dispatch(noteConnected(ORYNE, true));
  }

  private async link(
    given: Device & { type: DeviceProduct },
    { confirm, noNeedScan }: ConnectRequest,
    attempt: Attempt,
  ): Promise<WearableDevice | false> {
    const uuid = given.uuid || (hostOS() === 'android' ? given.mac : null);
    const device = { ...given, uuid };
    AppStorage.setStorage({ deviceType: device.type }).catch(noop);
    await attempt.until(this.ending);
    const forget = ![device, this.preferDevice].some(isGuest);
    if (this.isAnotherInUse(device) && !(await attempt.until(this.end(forget)))) return false;
    if (!(await attempt.until(this.init(device.type)))) return false;
    if (attempt.isLasting)
      this.announce(device, (await attempt.until(AppStorage.getStorage()))?.device);

    const connected = await WearableEnhance.smartConnect(device, attempt, noNeedScan);
    if (connected === false) return false;
    const taken = connected && (await this.settle(connected, attempt, confirm));
    if (connected && !taken) {
      // A device whose link nobody knows of can't be found again.
      this.keepConnection.enable(false);
      await attempt.until(WearableEnhance.disconnect());
    }
    if (!taken && attempt.isLasting) this.keepConnection.enable(true, device);
    return taken || false;
  }

  /** Takes the linked device once its wearer agrees, where they are asked. */
  private async settle(connected: Device, attempt: Attempt, confirm = false) {
    try {
      const isAgreed = !confirm || (await attempt.until(linkConfirm()));
      return isAgreed && (await attempt.until(this.take(connected, attempt)));
    } catch (failure) {
      if (attempt.isOver) throw failure;
      return false;
    }
  }

  private isAnotherInUse(device: Device): boolean {
    return isConnected() || Boolean(this.preferDevice && !matchDevice(device, this.preferDevice));
  }

  /** Shows that the app reaches for the device that it used last. */
  private announce(device: Device, stored?: WearableDevice | ''): void {
    FileLogger.log('AppStorage[device]', stored);
    localDevice.stored = stored || undefined;
    stateStore.dispatch(AppActions.device.update({ reconnect: true }));
    this.preferDevice = device;
  }

  /** Makes the linked device the current one, unless it left again or something else was wanted meanwhile. */
  private async take(connected: Device, attempt: Attempt): Promise<WearableDevice | false> {
    // What a device can do is only asked of one that is there.
    setBleState(BleState.CONNECTING);
    await attempt.until(initSupportProtocol());
    return WearableEvent.inTurn(async () => {
      const state = await Wearable.getState();
      if (attempt.isOver || state !== State.CONNECTED) return false;
      if (this.endsStrangersLink(connected)) return false;
      const device = this.hold(connected);
      FileLogger.log('ble isConnected KeepConnection', true);
      FileLogger.log('connected-currentDevice', JSON.stringify(device));
      this.attempt = undefined;
      this.keepConnection.enable(true, device);
      this.keepConnection.hear(state);
      if (hostOS() === 'ios') this.keepConnectionIOS.activeIfCan(false);
      this.current.updateBleState(BleState.CONNECTED, device, true);
      return { ...device };
    });
  }

  /** Keeps the device as it was linked, so that the next connect is as direct. */
  private hold(linked: Device): WearableDevice {
    // Only the id may be missing, which pairing finds out.
    const device = linked as WearableDevice;
    this.preferDevice = device;
    if (!isGuest(device)) AppStorage.setStorage({ device }).catch(noop);
    stateStore.dispatch(moveToFront(device));
    return device;
  }

  /** A connect that failed leaves nothing connecting; a device that is to be kept is tried again. */
  private leaveToItself(): void {
    this.attempt = undefined;
    if (getBleState() === BleState.CONNECTING) setBleState(BleState.DISCONNECT);
    if (!this.keepConnection.isOn) {
      this.isGivenUp = true;
      this.current.showGivenUp();
      if (hostOS() === 'ios') this.keepConnectionIOS.activeIfCan();
    }
    this.keepConnection.look();
  }

  /** Ends the link, after whatever end of it is under way. */
  private end(forget: boolean, before?: Promise<void>): Promise<boolean> {
    const mine: Promise<boolean> = Promise.all([this.ending, before])
      .then(() => this.letGo(forget))
      .catch(() => false)
      .finally(() => {
        if (this.ending === mine) this.ending = undefined;
      });
    this.ending = mine;
    return mine;
  }

  private async letGo(forget: boolean): Promise<boolean> {
    this.keepConnection.enable(false);
    if (this.deviceType && !(await WearableEnhance.disconnect())) {
      Toast.show('disconnect failed!!!');
      return false;
    }
    this.preferDevice = null;
    this.current.updateBleState(BleState.DISCONNECT, null, true);
    if (this.deviceType) stateStore.dispatch(noteConnected(this.deviceType, false));
    if (forget) await AppStorage.setStorage({ device: '' }).catch(noop);
    return true;
  }

  /** Sets the link to the model; false when the phone doesn't know it. */
  private async init(productId: DeviceProduct): Promise<boolean> {
    const type = products[productId]?.type;
    // Another model may be on its way, for a connect that was given up.
    const isAskedLast = () => Wearable.type === type;
    if (this.deviceType === productId && isAskedLast()) return true;
    if (!type || !(await Wearable.init(type)) || !isAskedLast()) return false;
    this.deviceType = productId;
    this.keepConnection.enable(false);
    resetBleListeners();
    const listener = WearableEvent.addListener('ConnectStateEvent', (state) => this.hear(state));
    addBleListeners(BLE_LISTENER.STATE, listener);
    this.current.updateBleState(BleState.INITIALIZED, null);
    await Wearable.setScanTimeout(this.timeout);
    await initSupportProtocol();
    return true;
  }

  /** A link may come too late, when its device was given up or another is wanted. Answers whether it is such a one. */
  private endsStrangersLink(wanted: Device | null): boolean {
    if (wanted && !isAnother(wanted, linkedDevice())) return false;
    Wearable.disconnect().catch(noop);
    return true;
  }

  /** A change of the link that nobody here asked for, or that the keeping of it brought about. */
  private hear(state: State): void {
    if (this.isProcessConnect) return;
    if (state === State.CONNECTED && this.endsStrangersLink(this.preferDevice)) return;
    this.current.updateBleState(bleStates[state], this.preferDevice);
    this.keepConnection.hear(state);
    const isSettled = state === State.CONNECTED || state === State.DISCONNECTED;
    if (hostOS() === 'ios' && isSettled)
      this.keepConnectionIOS.activeIfCan(state === State.DISCONNECTED);
  }
}

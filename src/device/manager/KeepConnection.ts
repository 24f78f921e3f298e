import type { Subscription } from '@/app/calls/ProtocolEvent';
import { State } from '@/app/config/watchLink';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { isInFront } from '../inFront';
import { Wearable } from '../link/Wearable';
import { WearableEvent } from '../link/WearableEvent';
import { Attempt } from './Attempt';
import { linkState } from './linkChanges';
import { WearableEnhance } from './WearableEnhance';

type Device = Partial<WearableDevice>;

const SHORT_INTERVAL = 5000;
const LONG_INTERVAL = 10_000;

/** Brings a device back that was lost, however often. The phone may do that itself; then this keeps out of its way. */
export class KeepConnection {
  /** Whom to bring back; nobody while this is switched off. */
  private device: Device | undefined;
  private attempt: Attempt | undefined;
  /** Bluetooth came on while the attempt ran. */
  private hasNews = false;
  private retryCount = 0;
  private lastRetry = 0;
  private retryTimer: ReturnType<typeof setTimeout> | undefined;
  private bluetooth: Subscription | undefined;

  constructor(
    /** While the app connects or disconnects on its own account, nothing is tried. */
    private readonly isHeldBack: () => boolean,
    private readonly onReturn: (device: Device) => void,
  ) {}

  get isOn(): boolean {
    return this.device !== undefined;
  }

  get isTrying(): boolean {
    return this.attempt !== undefined;
  }

  enable(on: boolean, device?: Device): void {
    this.pause();
    this.bluetooth?.remove();
    this.bluetooth = undefined;
    this.device = on ? device : undefined;
    if (!on) return;
    this.bluetooth = WearableEvent.addListener(
      'BluetoothStateEvent',
      (isOpen) => isOpen && this.startAgain(),
      true,
    );
    this.look();
  }

  /** Gives up the try that runs and the next one; the device stays wanted. */
  pause(): void {
    clearTimeout(this.retryTimer);
    this.attempt?.end();
    this.attempt = undefined;
  }

  /** Tries again if the device isn't there. A connect that nobody waits for any more would never end. */
  look(): void {
    if (!this.device) return;
    linkState()
      .then((state) => [State.DISCONNECTED, State.CONNECTING].includes(state) && this.reconnect())
      .catch(() => {});
  }

  hear(state: State): void {
    if (state === State.CONNECTED) this.retryCount = 0;
    if (state === State.DISCONNECTED) this.reconnect();
  }

  private startAgain(): void {
    if (this.isTrying) this.hasNews = true;
    else this.look();
  }

  private reconnect(): void {
    clearTimeout(this.retryTimer);
    if (!this.device || this.isTrying || this.isHeldBack()) return;
    const interval = this.getRetryInterval();
    if (Date.now() - this.lastRetry >= interval) void this.retry();
    else this.retryTimer = setTimeout(() => void this.retry(), interval);
  }

  private getRetryInterval(): number {
    return isInFront() || this.retryCount < 3 ? SHORT_INTERVAL : LONG_INTERVAL;
  }

  private async retry(): Promise<void> {
    const attempt = new Attempt({ ...this.device }, true);
    this.attempt = attempt;
    this.hasNews = false;
    const hasTried = await this.reach(attempt).catch(() => true);
    if (this.attempt !== attempt) return;
    this.attempt = undefined;
    if (hasTried || this.hasNews) this.look();
  }

  /** Answers false where an event will tell when there is something to do. */
  private async reach(attempt: Attempt): Promise<boolean> {
    if (await attempt.until(Wearable.isAutoConnect())) return false;
    if (!(await attempt.until(Wearable.isBluetoothOpen()))) return false;
    this.lastRetry = Date.now();
    this.retryCount += 1;
    const connected = await WearableEnhance.smartConnect(attempt.device, attempt);
    if (!connected || attempt.isOver) return true;
    this.device = connected;
    this.onReturn(connected);
    return true;
  }
}

import { AppStorage } from '@/app/store/AppStorage';
import { stateStore } from '@/app/store/stateStore';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { onAppState } from '@/platform/lifecycle/appState';
import { isInFront } from '../inFront';
import { isConnected } from '../linkState';
import { isWatch } from '../products';

const PERIOD = 15_000;

/** On iPhones: connects to the stored watch again and again while the app is looked at. */
export class KeepConnectionIOS {
  private timer: ReturnType<typeof setInterval> | undefined;
  private stopHearing: (() => void) | undefined;

  constructor(private readonly connect: (device: WearableDevice) => void) {}

  activeIfCan(start = true): void {
    this.stopHearing ??= onAppState(() => this.setTimer());
    this.setTimer(start);
  }

  stop(): void {
    this.stopHearing?.();
    this.cancelTimer();
  }

  private setTimer(start = true): void {
    this.cancelTimer();
    if (start) this.timer = setInterval(() => void this.gotoConnect(), PERIOD);
  }

  private cancelTimer(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  private async gotoConnect(): Promise<void> {
    const device = await this.isCanActive().catch(() => undefined);
    if (device) this.connect(device);
    else this.cancelTimer();
  }

  /** The watch to connect to, if there is one and it isn't there. */
  private async isCanActive(): Promise<WearableDevice | undefined> {
    const device = (await AppStorage.getStorage())?.device;
    if (!device || !device.name || !device.type || !isWatch(device.type)) return undefined;
    const isCurrent = device.name === stateStore.getState().local.device.name;
    return isCurrent && isInFront() && !isConnected() ? device : undefined;
  }
}

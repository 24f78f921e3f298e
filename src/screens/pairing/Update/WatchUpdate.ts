import type { Subscription } from '@/app/calls/ProtocolEvent';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { LatestFirmwares } from '@/app/store/types/WearableDevice';
import { ble } from '@/device/ble';
import { WearableEvent } from '@/device/link/WearableEvent';
import { isHalvo } from '@/device/products';
import { downloadFirmware } from '@/services/firmware/downloadFirmware';
import { ScreenIdelUtil } from '@/services/firmware/ScreenIdelUtil';
import {
  notBegun,
  TransferSilence,
  UPDATE_STATE,
  type UpdateView,
} from '@/services/firmware/updateState';
import { firmwareInfo } from './firmwareInfo';

/** What keeps an update from beginning. */
export type Obstacle = 'no reading' | 'battery low';

const { DOWNLOADING, UPDATING, SUCCESS, FAILED } = UPDATE_STATE;

const BEFORE_EACH_STEP = 2000;
const FOR_BATTERY = 30_000;

const wait = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms));

/**
 * One update of the connected watch: from the package at the service to the watch's own word that it is installed.
 * Whoever waits for it hears of its end once, however it ends.
 */
export class WatchUpdate {
  view = notBegun;

  private readonly watchers = new Set<() => void>();
  private readonly left = new AbortController();
  private bluetooth: Subscription | undefined;
  private hasTold = false;
  private hasResult = false;
  private readonly silence = new TransferSilence(
    () => this.fail(),
    () => this.show({ isSilent: true }),
  );

  constructor(
    private readonly type: string,
    private readonly afterUpdate: (isUpdated?: boolean) => void,
    /** Hears that the watch has the new firmware. */
    private readonly onInstalled: () => void,
  ) {}

  readonly watch = (watcher: () => void): (() => void) => {
    this.watchers.add(watcher);
    return () => this.watchers.delete(watcher);
  };

  readonly shown = (): UpdateView => this.view;

  async begin(): Promise<Obstacle | undefined> {
    this.bluetooth = WearableEvent.addListener('BluetoothStateEvent', (isOn) => {
      if (!isOn) this.fail();
    });
    const offer = stateStore.getState().local.device.fota;
    if (!offer) {
      this.fail();
      return undefined;
    }
    const level = await Promise.race([ble.getBattery().catch(() => 0), wait(FOR_BATTERY)]);
    if (this.isOver) return undefined;
    if (!level || level < this.leastBattery) {
      this.tell();
      return level ? 'battery low' : 'no reading';
    }
    await this.install(offer);
    return undefined;
  }

  get leastBattery(): number {
    return isHalvo(this.type) ? 50 : 30;
  }

  /** The page was left. What the watch has been given, it still installs. */
  leave(): void {
    this.left.abort();
    this.bluetooth?.remove();
    this.silence.end();
    ScreenIdelUtil.setIdleEnable(false);
    this.tell();
  }

  private get isOver(): boolean {
    return this.left.signal.aborted || this.view.updateState >= SUCCESS;
  }

  private async install(offer: LatestFirmwares): Promise<void> {
    this.show({ updateState: DOWNLOADING });
    ScreenIdelUtil.setIdleEnable(true);
    try {
      const filePath = await downloadFirmware(
        offer,
        (progress, total) => {
          if (total > 0) this.show({ downloadProgress: { progress, total } });
        },
        this.left.signal,
      );
      await wait(BEFORE_EACH_STEP);
      if (this.isOver) return;
      this.show({ updateState: UPDATING, downloadProgress: { progress: 100, total: 100 } });
      await wait(BEFORE_EACH_STEP);
      if (!this.isOver) await this.transfer(filePath, offer);
    } catch {
      this.fail();
    }
  }

  private async transfer(filePath: string, offer: LatestFirmwares): Promise<void> {
    if (!this.silence.begin()) return;
    await ble.fota({
      filePath,
      info: firmwareInfo(offer),
      progressCb: (updateProgress) => {
        this.silence.hear();
        this.show({ updateProgress, isSilent: false });
      },
      resultCb: (isInstalled) => this.end(isInstalled),
    });
  }

  /** The watch's own word counts also after the app had given it up. */
  private end(isInstalled: boolean): void {
    if (this.hasResult) return;
    this.hasResult = true;
    this.silence.end();
    ScreenIdelUtil.setIdleEnable(false);
    this.show({ updateState: isInstalled ? SUCCESS : FAILED });
    if (isInstalled) {
      stateStore.dispatch(AppActions.device.update({ fota: undefined, versionTxt: undefined }));
      if (!this.left.signal.aborted) this.onInstalled();
    }
    this.tell(isInstalled);
  }

  private fail(): void {
    if (this.isOver) return;
    this.silence.end();
    ScreenIdelUtil.setIdleEnable(false);
    this.show({ updateState: FAILED });
    this.tell();
  }

  private tell(isUpdated?: boolean): void {
    if (this.hasTold) return;
    this.hasTold = true;
    this.afterUpdate(isUpdated);
  }

  private show(change: Partial<UpdateView>): void {
    this.view = { ...this.view, ...change };
    for (const watcher of [...this.watchers]) watcher();
  }
}

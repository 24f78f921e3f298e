import { isConnected } from '@/device/linkState';

export enum UPDATE_STATE {
  IDLE,
  DOWNLOADING,
  UPDATING,
  SUCCESS,
  FAILED,
}

export interface Amount {
  progress: number;
  total: number;
}

export interface UpdateView {
  updateState: UPDATE_STATE;
  downloadProgress: Amount;
  updateProgress: Amount;
  /** The device has said nothing of the update for long. */
  isSilent: boolean;
}

export const notBegun: UpdateView = {
  updateState: UPDATE_STATE.IDLE,
  downloadProgress: { progress: 0, total: 100 },
  updateProgress: { progress: 0, total: 100 },
  isSilent: false,
};

const SILENCE = 120_000;
const LOOK_EVERY = 5000;

/** A device may be away while it starts again; one that is gone says nothing any more. One that is there may be slow. */
export class TransferSilence {
  private lastHeard = 0;
  private timer: ReturnType<typeof setInterval> | undefined;

  constructor(
    private readonly onGone: () => void,
    private readonly onSilent: () => void,
  ) {}

  /** At the hand-over; answers whether there is a device to take it. */
  begin(): boolean {
    if (!isConnected()) {
      this.onGone();
      return false;
    }
    this.hear();
    this.timer = setInterval(() => this.look(), LOOK_EVERY);
    return true;
  }

  hear(): void {
    this.lastHeard = Date.now();
  }

  end(): void {
    clearInterval(this.timer);
  }

  private look(): void {
    if (Date.now() - this.lastHeard < SILENCE) return;
    if (isConnected()) this.onSilent();
    else this.onGone();
  }
}

import { FotaEventType } from '@/app/config/watchAnswers';
import { State } from '@/app/config/watchLink';
import { noop } from '@/app/utils/wrappers/noop';
import { throttle } from '@/app/utils/wrappers/throttle';
import { canActive } from '../../canActive';
import { WearableEvent } from '../../link/WearableEvent';
import { isConnected } from '../../linkState';
import { FotaEvent, FotaProtocol } from './FotaProtocol';

export interface FirmwareTransfer {
  filePath: string;
  /** Told to the device as JSON. */
  info: unknown;
  progressCb?: (progress: { total: number; progress: number }) => void;
  resultCb?: (isInstalled: boolean) => void;
}

const PROGRESS_EVERY = 3000;
/** A device may say nothing for a while, as it installs what it got. */
const SILENCE = 120_000;

let running = Promise.resolve();
let stopHearing = noop;

/** Answers once no device is taking firmware any more: it has told the end, left, or been silent for long. */
export const transferEnded = (): Promise<void> => running;

/** Follows one transfer for those who wait for its end. */
function begin() {
  let end = noop;
  running = new Promise((resolve) => (end = resolve));
  const link = WearableEvent.addListener(
    'ConnectStateEvent',
    (state) => state === State.DISCONNECTED && end(),
    true,
  );
  void running.then(link.remove);
  let patience = setTimeout(end, SILENCE);
  const hear = () => {
    clearTimeout(patience);
    patience = setTimeout(end, SILENCE);
  };
  return { hear, end };
}

/** Hands a downloaded package to the device. How it goes reaches the caller through its two functions. */
export const fota = canActive(
  async ({ filePath, info, progressCb = noop, resultCb = noop }: FirmwareTransfer) => {
    // Of one that was cut off no end was told, and the next one's isn't its own.
    stopHearing();
    const tellProgress = throttle(progressCb, PROGRESS_EVERY);
    const transfer = begin();
    let hasBegun = false;
    const end = (isInstalled: boolean) => {
      stopHearing();
      transfer.end();
      resultCb(isInstalled);
    };
    const subscription = FotaEvent.addListener((told) => {
      hasBegun = true;
      transfer.hear();
      if (told.type === FotaEventType.PROGRESS) tellProgress(told.event);
      else end(told.event.code === 0);
    });
    stopHearing = () => subscription.remove();
    // Of a transfer that the device refused, no event tells the end.
    FotaProtocol.fota(filePath, JSON.stringify(info)).catch(() => {
      if (!hasBegun && isConnected()) end(false);
    });
  },
  'IFotaProtocol',
);

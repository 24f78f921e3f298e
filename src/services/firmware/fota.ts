import { FotaEventType } from '@/app/config/watchAnswers';
import { noop } from '@/app/utils/wrappers/noop';
import { throttle } from '@/app/utils/wrappers/throttle';
import { canActive } from '@/device/canActive';
import { isConnected } from '@/device/linkState';
import type { FirmwareTransfer } from '@/device/needs';
import { FotaEvent, FotaProtocol } from '@/device/protocols/firmware/FotaProtocol';

const PROGRESS_EVERY = 3000;

/** Hands a downloaded package to the device. How it goes reaches the caller through its two functions. */
export const fota = canActive(
  async ({ filePath, info, progressCb = noop, resultCb = noop }: FirmwareTransfer) => {
    const tellProgress = throttle(progressCb, PROGRESS_EVERY);
    let hasBegun = false;
    const end = (isInstalled: boolean) => {
      subscription.remove();
      resultCb(isInstalled);
    };
    const subscription = FotaEvent.addListener((told) => {
      hasBegun = true;
      if (told.type === FotaEventType.PROGRESS) tellProgress(told.event);
      else end(told.event.code === 0);
    });
    // Of a transfer that the device refused, no event tells the end.
    FotaProtocol.fota(filePath, JSON.stringify(info)).catch(() => {
      if (!hasBegun && isConnected()) end(false);
    });
  },
  'IFotaProtocol',
);

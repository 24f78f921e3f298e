import { FotaEventType } from '@/app/config/watchAnswers';
import { noop } from '@/app/utils/wrappers/noop';
import { throttle } from '@/app/utils/wrappers/throttle';
import { canActive } from '@/device/canActive';
import type { FirmwareTransfer } from '@/device/needs';
import { FotaEvent, FotaProtocol } from '@/device/protocols/firmware/FotaProtocol';

const PROGRESS_EVERY = 3000;

/** Hands a downloaded package to the device. How it goes reaches the caller through its two functions. */
export const fota = canActive(
  async ({ filePath, info, progressCb = noop, resultCb = noop }: FirmwareTransfer) => {
    const tellProgress = throttle(progressCb, PROGRESS_EVERY);
    const subscription = FotaEvent.addListener((told) => {
      if (told.type === FotaEventType.PROGRESS) {
        tellProgress(told.event);
        return;
      }
      subscription.remove();
      resultCb(told.event.code === 0);
    });
    FotaProtocol.fota(filePath, JSON.stringify(info)).catch(noop);
  },
  'IFotaProtocol',
);

import type { LatestFirmwares } from '@/app/store/types/WearableDevice';
import { fileNameOf } from '@/services/firmware/downloadFirmware';

/** What the watch is told of the package: the offer, in the words of the phone's part. */
export const firmwareInfo = ({ firmwares, ...offer }: LatestFirmwares) => ({
  ...offer,
  firmwares: firmwares.map((entry) => ({
    ...entry,
    name: entry.item,
    productName: entry.product,
    fileName: fileNameOf(entry),
    versionTxt: entry.version.split('.').slice(0, 2).join('.'),
  })),
});

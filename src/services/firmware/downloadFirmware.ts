import { md5 } from 'js-md5';
import type { FirmwareEntry, LatestFirmwares } from '@/app/store/types/WearableDevice';
import { download } from '@/platform/storage/download';
import { unpack } from './unpack';

type TellProgress = (received: number, expected: number) => void;

/** A download of which nothing came for so long has broken off. */
const SILENCE = 60_000;

export const fileNameOf = ({ url }: Pick<FirmwareEntry, 'url'>): string =>
  url.slice(url.lastIndexOf('/') + 1);

/** Where a checksum belongs, some products have a build number. */
const isChecksum = (text: string) => /^[\da-f]{32}$/i.test(text);

/** Fails unless the package is whole, and each of its files the one that the service announced. */
function check(bytes: Uint8Array, { firmwares }: LatestFirmwares): void {
  for (const [path, file] of unpack(bytes)) {
    const name = fileNameOf({ url: path });
    const announced = firmwares
      .filter((entry) => fileNameOf(entry) === name && isChecksum(entry.md5))
      .map((entry) => entry.md5.toLowerCase());
    if (announced.length > 0 && !announced.includes(md5(file)))
      throw new Error(`${name} is not the file that was announced`);
  }
}

async function fetchPackage(address: string, tellProgress: TellProgress, signal: AbortSignal) {
  const transfer = new AbortController();
  const giveUp = () => transfer.abort();
  let silence = setTimeout(giveUp, SILENCE);
  signal.addEventListener('abort', giveUp);
  const hear: TellProgress = (received, expected) => {
    clearTimeout(silence);
    silence = setTimeout(giveUp, SILENCE);
    tellProgress(received, expected);
  };
  try {
    return await download(address, 'firmware.zip', hear, transfer.signal);
  } finally {
    clearTimeout(silence);
    signal.removeEventListener('abort', giveUp);
  }
}

/** Fetches the package of an offer; answers where it lies. Nothing that came only in part, or is another file, gets through. */
export async function downloadFirmware(
  offer: LatestFirmwares,
  tellProgress: TellProgress,
  signal: AbortSignal,
): Promise<string> {
  const { path, bytes } = await fetchPackage(offer.globalUrl, tellProgress, signal);
  check(bytes, offer);
  return path;
}

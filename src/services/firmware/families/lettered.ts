import { FileLogger } from '@/app/log/FileLogger';
import type { FirmwareEntry } from '@/app/store/types/WearableDevice';
import { convertToProductNameByType } from '@/app/utils/models/modelNames';
import { versionRegExp } from '@/app/utils/text/versionRegExp';
import { versionTypeShort } from '@/device/constants';
import { isHalvo } from '@/device/products';
import type { FirmwareItems } from '../firmwareService';
import type { ConnectedDevice, InstalledFirmware } from './InstalledFirmware';

/** The parts of a Halvo's or a Pemra's firmware. One that isn't known is not a number, and later than none. */
interface Parts {
  main: number;
  build: number;
  picture: number;
  touchPanel: number;
}

const { halvo: letters, pemra4: pemraLetters } = versionTypeShort;

/** The main part and its build in a Halvo's text, such as "A1.7R2.1B4.3". */
export const halvoVersion = (firmware: string) => ({
  main: Number(versionRegExp(firmware, letters.APOLLO)),
  build: Number(versionRegExp(firmware, letters.APOLLOMD5)),
});

export function halvoItems(firmware: string): FirmwareItems {
  const part = (letter: string) => String(versionRegExp(firmware, letter));
  return {
    Apollo: `${part(letters.APOLLO)}.${Math.round(10 * halvoVersion(firmware).build)}`,
    Picture: part(letters.PICTURE),
    TouchPanel: part(letters.TOUCHPANEL),
    Heartrate: part(letters.HEARTRATE),
  };
}

function pemraItems(productId: string, firmware: string): FirmwareItems {
  const { Apollo, Heartrate, ...parts } = halvoItems(firmware);
  const Nordic = `${versionRegExp(firmware, pemraLetters.APOLLO)}.0`;
  return { Nordic, ...parts, ...(productId === 'pemra4hr' && { Heartrate }) };
}

/** The service writes the build, or the version of a part that has none, behind the second point. */
function offeredParts(firmwares: readonly FirmwareEntry[]): Parts {
  const parts = { main: NaN, build: NaN, picture: NaN, touchPanel: NaN };
  for (const { item, version } of firmwares) {
    const [major = '', minor = '', build = ''] = String(version).split('.');
    const value = Number(`${major}.${minor}`);
    if (item === 'Apollo' || item === 'Nordic') parts.main = value;
    if (item === 'Apollo') parts.build = Number(build) / 10;
    if (item === 'Picture') parts.picture = value;
    if (item === 'TouchPanel') parts.touchPanel = value;
  }
  return parts;
}

const told = ({ main, touchPanel, picture, build }: Parts) =>
  `[A=${main}][T=${touchPanel}][R=${picture}][B=${build}]`;

const isNewer = (offered: Parts, own: Parts) =>
  offered.main > own.main ||
  offered.picture > own.picture ||
  offered.touchPanel > own.touchPanel ||
  (offered.main === own.main && offered.build > own.build);

function textOf({ main, build }: Parts): string {
  if (Number.isNaN(main)) throw new Error('The offer names no version of the main part');
  const text = `version ${main.toFixed(1)}`;
  return build > 0 ? `${text}(${build.toFixed(1).replace('.', '')})` : text;
}

/** Halvo and Pemra: a text of parts, each behind its letter. */
export function lettered({ productId, firmware, info }: ConnectedDevice): InstalledFirmware {
  const part = (letter: string) => Number(versionRegExp(firmware, letter));
  const { main, build } = halvoVersion(firmware);
  const installed: Parts = {
    main: isHalvo(productId) ? main : part(pemraLetters.APOLLO),
    build,
    picture: part(letters.PICTURE),
    // The touch panel of a Pemra4 is updated with its other parts only.
    touchPanel: productId === 'pemra4' ? NaN : part(letters.TOUCHPANEL),
  };
  return {
    items: isHalvo(productId) ? halvoItems(firmware) : pemraItems(productId, firmware),
    product: convertToProductNameByType(info.model),
    judge({ firmwares }) {
      const offered = offeredParts(firmwares);
      FileLogger.log(`lastVersion: ${told(offered)}`);
      FileLogger.log(`currentVersion: ${told(installed)}`);
      return isNewer(offered, installed) ? { versionTxt: textOf(offered) } : {};
    },
  };
}

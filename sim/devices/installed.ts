import { DeviceType } from '@/app/config/DeviceType';

interface Package {
  firmwares?: { item: string; version: string }[];
}

/** The letters of a Halvo's and a Pemra's parts. */
const letters: Record<string, string> = {
  Apollo: 'A',
  Nordic: 'N',
  Picture: 'R',
  TouchPanel: 'T',
  Heartrate: 'H',
};

/** "A1.7B4.6" after the part A of version 1.8.12 is "A1.8B1.2". */
function withPart(firmware: string, item: string, version: string): string {
  const letter = letters[item];
  if (!letter) return firmware;
  const [major = '0', minor = '0', build = '0'] = version.split('.');
  const text = firmware.replace(new RegExp(`${letter}[\\d.]+`), `${letter}${major}.${minor}`);
  return letter === 'A' ? text.replace(/B[\d.]+/, `B${Number(build) / 10}`) : text;
}

/** What the device calls its firmware once the package is in. */
export function installed(type: DeviceType, firmware: string, infoJson: string): string {
  const { firmwares = [] } = (JSON.parse(infoJson) ?? {}) as Package;
  const version = firmwares[0]?.version;
  if (!version) return firmware;
  switch (type) {
    case DeviceType.Halvo:
    case DeviceType.Pemra4:
    case DeviceType.Pemra4Hr:
      return firmwares.reduce((text, each) => withPart(text, each.item, each.version), firmware);
    case DeviceType.VirellPlus:
      return version.split('.').slice(0, 2).join('');
    case DeviceType.Virell:
    case DeviceType.Oryne:
      return version;
    default:
      return `X_V${version}_Y`;
  }
}

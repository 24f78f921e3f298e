/*
 * Gathers the versions that the help pages show: the app's own line and those of the connected
 * device. readDeviceVersions chooses by category: a watch's text, already in the local state, goes
 * through watchFirmware, while earbuds need requests of their own. A device that isn't connected
 * gives an empty object.
 */
import { AppConstants } from '@/app/config/AppConstants';
import { EARBUDS, WATCH } from '@/app/config/categories';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { signedInId } from '@/app/store/signedIn';
import type { DeviceInformation, LocalState } from '@/app/store/types/local';
import { iString } from '@/app/utils/text/iString';
import { iWearableDevice } from '@/device/accessors';
import { ble } from '@/device/ble';
import { isVirellPlus } from '@/device/products';
import { noText } from '@/i18n/en/unlisted';
import { hostInfo } from '@/platform/host';
import { getOryneFirmwareVersion } from '@/services/firmware/firmwareService';

export const appVersionLine = (): string =>
  `Rivanta App version ${AppConstants.appVersion}(${hostInfo().buildVersion})`;

/**
 * Takes the shortest stretch after the first match of from. Both marks go into the pattern
 * unescaped, so they must be plain letters.
 */
const between = (text: string, from: string, to: string) =>
  new RegExp(`${from}(.*?)${to}`).exec(text)?.[1];

/** What a watch calls its firmware, as its owner knows it; empty where the text isn't of the model's form. */
export function watchFirmware(type: string, told: unknown): string {
  if (typeof told !== 'string' || !told) return '';
  if (type.includes('halvo')) {
    const version = between(told, 'A', 'R');
    // "A1.7B4.6R2.0" gives 4.6 after the B and so build 46; without a B parseFloat gives NaN,
    // which becomes 0.
    const build = Math.round(10 * parseFloat(told.split('B')[1] ?? '')) || 0;
    return version ? `${version}(${build})` : '';
  }
  if (type.includes('pemra')) return between(told, 'N', 'R') ?? '';
  // The first digit is raised by one: "305" becomes v1.4.05.
  if (type === 'virell') return `v1.${Number(told[0]) + 1}.${told.slice(1)}`;
  if (isVirellPlus(type)) return `V1.${iString.formatAbsoluteBits(told, 'x.x', 10)}`;
  // "X_V1.1.18_Y" gives 1.1.18, the second part without its first letter; a text without an
  // underscore gives an empty one.
  return /corvik|tamsa/.test(type) ? (told.split('_')[1]?.slice(1) ?? '') : '';
}

/** The check for updates has noted it. */
async function deviceCode(): Promise<string> {
  const key = `${iWearableDevice.deviceName}_deviceCode` as const;
  const noted = GlobalStatusCacheORM.GSCFindMore(signedInId(), [key]).first;
  return noted ? String(noted.valueInt + 512) : '';
}

export interface DeviceVersions {
  firmware?: string;
  code?: string;
  /** Of earbuds, for testers. */
  uuid?: string;
}

export async function readDeviceVersions(local: LocalState): Promise<DeviceVersions> {
  const { deviceCategory, device, env, firmwareInformation } = local;
  const type = device.type ?? '';
  if (!device.isConnect) return {};
  if (deviceCategory === WATCH) {
    const firmware = watchFirmware(type, firmwareInformation);
    // The code is looked up only for a virellPlus whose firmware text could be read.
    return { firmware, code: firmware && isVirellPlus(type) ? await deviceCode() : '' };
  }
  if (deviceCategory !== EARBUDS || !/oryne/i.test(type)) return {};
  const { macAddress = '' } = local.deviceInformation as DeviceInformation;
  // They are registered under what the phone knows them by, which is their address only on Android.
  return {
    firmware: (await getOryneFirmwareVersion(device.uuid ?? macAddress)) || noText,
    uuid: env ? undefined : (await ble.getDeviceInfo())?.macAddress,
  };
}

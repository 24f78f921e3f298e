import { findOryneProductName } from '@/app/utils/models/earbudsNames';
import { iWearableDevice } from '@/device/accessors';
import { getOryneFirmwareVersion } from '../firmwareService';
import type { ConnectedDevice, InstalledFirmware } from './InstalledFirmware';
import { isLater } from './isLater';

/** Earbuds: they don't tell their version, so the service keeps the one that they were last updated to. */
export async function oryne({
  info: { deviceId },
}: ConnectedDevice): Promise<InstalledFirmware | undefined> {
  if (!deviceId) return undefined;
  const recorded = await getOryneFirmwareVersion(iWearableDevice.uuid ?? deviceId);
  return {
    items: { PixArt: String(recorded) },
    product: findOryneProductName(deviceId),
    judge({ firmwares: [latest] }) {
      if (!latest) throw new Error('The offer for the earbuds is empty');
      const { version } = latest;
      if (recorded !== 0 && !isLater(version, recorded)) return undefined;
      return { versionTxt: version.split('.')[0], version };
    },
  };
}

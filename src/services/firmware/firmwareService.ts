import { AppConstants } from '@/app/config/AppConstants';
import { fieldsOf } from '@/app/net/fieldsOf';
import { request } from '@/app/net/request';
import type { RequestResult } from '@/app/net/RequestOptions';
import { signedInId } from '@/app/store/signedIn';
import type { LatestFirmwares } from '@/app/store/types/WearableDevice';
import { updateCurrentInstalledFirmwares } from '@/device/pairing/pairingService';
import { hostOS } from '@/platform/host';

/** The installed version of each part of a firmware, by the service's name of the part. Their order counts. */
export type FirmwareItems = Record<string, string>;

const needToken = true;
const EARBUDS_PART = 'PixArt';

/** What the firmware service has for a product, given what is installed. */
export function getLatestFirmwares(product: string, items: FirmwareItems): Promise<RequestResult> {
  const app = hostOS() === 'android' ? 'APK' : 'APP';
  const query = [
    ['client', `Rivanta-${app}`, AppConstants.appVersion],
    ...Object.entries(items).map((item) => ['item', ...item]),
  ].map(([field, ...pair]) => `${field}=${pair.map(encodeURIComponent).join('~')}`);
  const path = `/v2/firmwares/${encodeURIComponent(product)}/versions/last`;
  return request.get(`${path}?${query.join('&')}`, { needToken });
}

/** The offer in an answer of the firmware service; nothing in any other answer. */
export function offerIn({ code, body }: RequestResult): LatestFirmwares | undefined {
  const { globalUrl, firmwares } = fieldsOf(body);
  if (code !== 200 || typeof globalUrl !== 'string' || !Array.isArray(firmwares)) return undefined;
  return body as LatestFirmwares;
}

/** The version that the earbuds were last updated to, by the id they are registered under; 0 when nobody noted one. */
export async function getOryneFirmwareVersion(deviceId: string): Promise<string | 0> {
  try {
    const account = encodeURIComponent(signedInId());
    const path = `/v2/pairing/${account}/devices/${encodeURIComponent(deviceId)}/firmwares`;
    const { code, body } = await request.get(path, { needToken });
    const { firmwares } = fieldsOf(body);
    const { version } = fieldsOf(Array.isArray(firmwares) ? firmwares[0] : undefined);
    return code === 200 && typeof version === 'string' ? version : 0;
  } catch {
    return 0;
  }
}

/** Notes what the earbuds were updated to; answers whether the service took it. */
export async function updateOryneFirmwareVersion(
  deviceId: string,
  version: string,
): Promise<boolean> {
  const { code } = await updateCurrentInstalledFirmwares(signedInId(), deviceId, {
    [EARBUDS_PART]: version,
  });
  return code === 200 || code === 204;
}

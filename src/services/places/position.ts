import { within } from '@/app/net/within';
import { permissions } from '@/app/permissions/permissions';
import { hostOS } from '@/platform/host';
import type { Coordinates } from '@/platform/phonePort';
import { currentPosition, mayLocate } from '@/platform/position';

const LIMIT_MS = 6000;
const GENEVA: Coordinates = { latitude: 46.204391, longitude: 6.143158 };
const EARTH_DIAMETER_KM = 12756.274;

/** Only checks. Android's checks of permissions always answer false on an iPhone. */
export const isLocatingAllowed = (): Promise<boolean> =>
  (hostOS() === 'ios' ? mayLocate() : permissions.findLocation()).catch(() => false);

/** Nothing when the phone can't tell in time. */
export const readPosition = (): Promise<Coordinates | undefined> =>
  within(LIMIT_MS, currentPosition(), undefined).catch(() => undefined);

/** For those who need some position: Geneva stands in for one that can't be read. */
export const getLongitudeAndLatitude = async (): Promise<{ coords: Coordinates }> => ({
  coords: (await readPosition()) ?? GENEVA,
});

/** In kilometres, with four decimals. */
export function getDistance(from: Coordinates, to: Coordinates): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const haversine = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;
  const narrowing = Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude));
  const square =
    haversine(to.latitude - from.latitude) + narrowing * haversine(to.longitude - from.longitude);
  return Math.round(EARTH_DIAMETER_KM * Math.asin(Math.sqrt(square)) * 10_000) / 10_000;
}

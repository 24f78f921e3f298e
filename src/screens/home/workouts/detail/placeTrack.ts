import type { WorkoutDetails } from '@/app/store/types/activity';
import type { Size } from '@/ui/charts/Measured';
import { gcj_encrypt } from './GcjConverter';

export type Track = NonNullable<WorkoutDetails['gps']>;

/** In degrees, about ten metres: a track that stays on the spot has a region too. */
const SMALLEST = 0.0001;

function extentOf(values: readonly number[]) {
  const least = values.reduce((one, other) => Math.min(one, other), Infinity);
  const most = values.reduce((one, other) => Math.max(one, other), -Infinity);
  return { centre: (least + most) / 2, extent: Math.max(2 * (most - least), SMALLEST) };
}

/** The track's places in a view that shows its region, twice its spread, with north up and undistorted. */
export function placeTrack(track: Track, { width, height }: Size): [x: number, y: number][] {
  const points = track
    .filter(({ latitude, longitude }) => Number.isFinite(latitude + longitude))
    .map(({ latitude, longitude }) => gcj_encrypt(latitude, longitude));
  const north = extentOf(points.map(({ lat }) => lat));
  const east = extentOf(points.map(({ lon }) => lon));
  const narrowing = Math.cos((north.centre * Math.PI) / 180);
  const scale = Math.min(height / north.extent, width / (east.extent * narrowing));
  return points.map(({ lat, lon }) => [
    width / 2 + (lon - east.centre) * narrowing * scale,
    height / 2 - (lat - north.centre) * scale,
  ]);
}

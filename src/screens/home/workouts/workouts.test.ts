import { expect, test } from 'vitest';
import type { ListedWorkout } from '@/app/store/types/activity';
import { gcj_encrypt } from './detail/GcjConverter';
import { placeTrack } from './detail/placeTrack';
import { detailsOf } from './detailsOf';

const run = { id: '1', mode: 1, startTime: '2024-03-05T17:00:00', endTime: '2024-03-05T17:45:00' };

test.each<[Partial<ListedWorkout>, string, unknown]>([
  [{}, 'time', [45, 0]],
  [{ endTime: '2024-03-05T18:00:00' }, 'time', [60, 0]],
  [{ endTime: '2024-03-05T18:30:00' }, 'time', 1.5],
  [{ avg_pace: 305 }, 'speed', `5'5"`],
  [{ mode: 8, avg_pace: 305.7 }, 'speed', `5'5"`],
  [{}, 'speed', `0'0"`],
  [{ mode: 2, avg_pace: 120 }, 'speed', 30],
  [{ mode: 2 }, 'speed', 0],
  [{}, 'rate', 0],
  [{ distance: 5234 }, 'distance', 5.23],
  [{ mode: 6, laps: 20, lap_distance: 25, distance: 480 }, 'swimming', 500],
  [{ mode: 6, distance: 480 }, 'swimming', 480],
])('of a workout with %j the %s is %j', (fields, name, value) => {
  const figures = detailsOf({ ...run, ...fields }).final.flat();
  expect(figures.find((figure) => figure.name === name)?.value).toEqual(value);
});

test('only places in China are shifted', () => {
  const { lat, lon } = gcj_encrypt(39.915, 116.404);
  expect([lat.toFixed(6), lon.toFixed(6)]).toEqual(['39.916404', '116.410244']);
  expect(gcj_encrypt(46.2, 6.1)).toEqual({ lat: 46.2, lon: 6.1 });
});

test('a track fills half of its map with north up, and one point stands in the middle', () => {
  const size = { width: 400, height: 200 };
  const start = { latitude: 60, longitude: 10 };
  const [from, to] = placeTrack([start, { latitude: 60.01, longitude: 10.02 }], size);
  expect([from, to].map((place) => place?.map(Math.round))).toEqual([
    [150, 150],
    [250, 50],
  ]);
  expect(placeTrack([start], size)).toEqual([[200, 100]]);
});

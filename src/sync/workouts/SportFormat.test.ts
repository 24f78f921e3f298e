import { afterEach, expect, test, vi } from 'vitest';
import { SportEventType } from '@/app/config/workouts';
import type { WorkoutRecord } from '@/device/contract/activity';
import { SportFormat } from './SportFormat';

afterEach(() => vi.unstubAllEnvs());

const ride = (): WorkoutRecord => ({
  type: SportEventType.Cycling,
  event: {
    startTime: '2024-03-05T09:00:00.000Z',
    endTime: '2024-03-05T09:30:00.400Z',
    step: 12,
    calorie: 12_600,
    stepFrequency: 60,
    cadence: 80,
  },
  altitudeList: [{ updateTime: '2024-03-05T09:05:00.000Z', altitude: 380 }],
  heartRateList: [
    { updateTime: '2024-03-05T09:05:00.000Z', rate: 120 },
    { updateTime: '2024-03-05T09:10:00.000Z', rate: 125 },
  ],
  gpsList: [{ updateTime: '2024-03-05T09:10:00.000Z', latitude: 46, longitude: 6 }],
});

test('what was measured at one time becomes one sample, with or without speeds', () => {
  const slow = {
    ...ride(),
    speedList: [2, 0, 1].map((minute) => ({
      updateTime: `2024-03-05T09:0${minute}:00.000Z`,
      speedAlloc: 200 + minute,
    })),
  };
  expect(new SportFormat(slow).toQuillmor().sport).toMatchObject({ avg_pace: 202 });

  const { sport, info } = new SportFormat(ride()).toQuillmor({ app: {} });
  expect(info).toEqual({ app: {} });
  expect(sport).toMatchObject({
    mode: 2,
    avg_pace: 0,
    duration: 1800,
    calories: 12_600,
    cadence: 80,
  });
  expect(sport).not.toHaveProperty('stepFrequency');
  expect(sport.sportItems).toEqual([
    { time: 300, altitude: 380, heartrate: 120 },
    { time: 600, heartrate: 125 },
  ]);
  expect(sport.sportGpsItems).toEqual([{ time: 600, latitude: 46, longitude: 6 }]);
});

test('the health platforms get what they know, and 0 for what nobody measured', () => {
  const { trackPoints, ...workout } = new SportFormat(ride()).toHealth();
  expect(workout).toEqual({
    sportType: 0,
    startTime: '2024-03-05T09:00:00.000Z',
    totalTimeInSeconds: 1800,
    distanceInMeters: 0,
    step: 12,
    calorie: 13,
  });
  const still = { distanceInMeters: 0, speed: 0, runCadence: 0 };
  expect(trackPoints).toEqual([
    {
      ...still,
      timestamp: '2024-03-05T09:05:00.000Z',
      altitudeInMeters: 380,
      latitude: 0,
      longitude: 0,
    },
    {
      ...still,
      timestamp: '2024-03-05T09:10:00.000Z',
      altitudeInMeters: 0,
      latitude: 46,
      longitude: 6,
    },
  ]);
});

test.each([
  ['America/New_York', '2024-11-03T05:30Z', '01:30:00', '01:15:00'],
  ['Europe/London', '2024-03-31T00:30Z', '00:30:00', '02:15:00'],
  ['Asia/Kolkata', '2024-03-31T00:30Z', '06:00:00', '06:45:00'],
  ['Pacific/Auckland', '2024-04-06T13:30Z', '02:30:00', '02:15:00'],
])('in %s a workout over the change of clocks lasts as long as it did', (zone, start, from, to) => {
  vi.stubEnv('TZ', zone);
  const endTime = new Date(Date.parse(start) + 45 * 60_000).toISOString();
  const { sport } = new SportFormat({
    ...ride(),
    event: { startTime: start, endTime },
  }).toQuillmor();
  expect([sport.startTime.slice(11), sport.endTime.slice(11), sport.duration]).toEqual([
    from,
    to,
    2700,
  ]);
});

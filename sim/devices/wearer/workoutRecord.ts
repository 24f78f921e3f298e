import { SportEventType } from '@/app/config/workouts';
import type { WorkoutRecord } from '@/device/contract/activity';
import { MINUTE } from './days';

export interface Workout {
  type: SportEventType;
  /** In ms. */
  start: number;
  minutes: number;
}

interface Kind {
  /** In a minute: metres, steps and kcal. */
  metres: number;
  steps: number;
  kcal: number;
  heartRate: number;
  /** Metres up and down on the way. */
  climbs: number;
  outdoors: boolean;
}

const kind = (
  metres: number,
  steps: number,
  kcal: number,
  heartRate: number,
  climbs: number,
  outdoors: boolean,
): Kind => ({ metres, steps, kcal, heartRate, climbs, outdoors });

const kinds: Record<SportEventType, Kind> = {
  [SportEventType.Walking]: kind(88, 112, 5, 104, 12, true),
  [SportEventType.IndoorRunning]: kind(155, 164, 11, 148, 0, false),
  [SportEventType.OutdoorRunning]: kind(168, 168, 12, 152, 25, true),
  [SportEventType.Swimming]: kind(34, 0, 9, 132, 0, false),
  [SportEventType.OpenWaterSwimming]: kind(38, 0, 10, 138, 0, true),
  [SportEventType.Cycling]: kind(370, 0, 9, 134, 90, true),
  [SportEventType.Climbing]: kind(40, 62, 10, 140, 320, true),
  [SportEventType.CrossCountryRunning]: kind(142, 158, 13, 156, 140, true),
};

const POOL = 25;
const METRES_A_DEGREE = 111_320;
const home = { latitude: 46.2093, longitude: 6.1588, altitude: 376 };

/** The workout as the watch hands it over, with a sample for every half minute. */
export function workoutRecord({ type, start, minutes }: Workout): WorkoutRecord {
  const { metres, steps, kcal, heartRate, climbs, outdoors } = kinds[type];
  const distance = metres * minutes;
  /** Seconds for a kilometre. */
  const pace = Math.round(60_000 / metres);
  const isPool = type === SportEventType.Swimming;
  const swims = isPool || type === SportEventType.OpenWaterSwimming;

  const samples = Array.from({ length: minutes * 2 + 1 }, (_, i) => ({
    updateTime: new Date(start + (i * MINUTE) / 2).toISOString(),
    /** A way round, back to where it began. */
    angle: (Math.PI * i) / minutes,
    /** None in the end: the app takes the last pace for that of the whole workout. */
    swing: Math.sin((2 * minutes - i) / 3),
  }));
  const radius = distance / (2 * Math.PI * METRES_A_DEGREE);
  const winding = (angle: number) => 1 + Math.sin(3 * angle) / 5 + Math.sin(8 * angle) / 14;
  const narrowing = Math.cos((home.latitude * Math.PI) / 180);

  return {
    type,
    event: {
      startTime: new Date(start).toISOString(),
      endTime: new Date(start + minutes * MINUTE).toISOString(),
      step: steps * minutes,
      calorie: kcal * minutes * 1000,
      distance,
      averageHeartRate: heartRate,
      maxHeartRate: heartRate + 14,
      averageSpeedAlloc: pace,
      maxSpeedAlloc: Math.round(pace * 0.85),
      climbingHeight: climbs,
      stepFrequency: steps,
      ...(swims && { swimmingArmCount: minutes * 28 }),
      ...(isPool && { poolDistance: POOL, cycle: Math.floor(distance / POOL) }),
    },
    speedList: samples.map(({ updateTime, swing }) => ({
      updateTime,
      speedAlloc: Math.round(pace * (1 + swing / 12)),
    })),
    heartRateList: samples.map(({ updateTime, swing }) => ({
      updateTime,
      rate: Math.round(heartRate + 10 * swing),
    })),
    ...(outdoors && {
      altitudeList: samples.map(({ updateTime, angle }) => ({
        updateTime,
        altitude: Math.round(home.altitude + (climbs * (1 - Math.cos(angle))) / 2),
      })),
      gpsList: samples.map(({ updateTime, angle }) => ({
        updateTime,
        latitude: home.latitude + 0.7 * radius * winding(angle) * Math.sin(angle),
        longitude: home.longitude + (radius * (1 - winding(angle) * Math.cos(angle))) / narrowing,
      })),
    }),
  };
}

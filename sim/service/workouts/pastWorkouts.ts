/*
 * Makes the workouts that an account already holds, in the form in which the app uploads them.
 * `sent` turns a simulated watch's record into that form, and both exported functions go through
 * it: one repeats the wearer's list of workouts over three months, the other bends single runs
 * into rare cases. All dates count back from the `now` that is passed in.
 */
import { SportEventType } from '@/app/config/workouts';
import { workouts } from '../../devices/livedMemory';
import { DAY, MINUTE, onDay } from '../../devices/wearer/days';
import { workoutRecord } from '../../devices/wearer/workoutRecord';
import { wallTime } from '../tracking/wallTime';
import type { SentWorkout } from './Workout';

/**
 * Both kinds of swimming share 6, so a mode doesn't always lead back to one type. 8 has to stay
 * unused here, as `unusualWorkouts` takes it for a mode that no type has.
 */
const modes: Record<SportEventType, number> = {
  [SportEventType.Walking]: 0,
  [SportEventType.OutdoorRunning]: 1,
  [SportEventType.Cycling]: 2,
  [SportEventType.Climbing]: 3,
  [SportEventType.IndoorRunning]: 4,
  [SportEventType.CrossCountryRunning]: 5,
  [SportEventType.Swimming]: 6,
  [SportEventType.OpenWaterSwimming]: 6,
};

/**
 * The first 19 characters end with the seconds, as in "2024-03-05T17:30:00"; fraction and offset
 * are dropped.
 */
const localTime = (moment: number) => wallTime(moment).slice(0, 19);

/**
 * `start` is in milliseconds, while samples count seconds from it: one taken 90,000 ms later gets
 * the time 90. Heart rate and altitude are matched to the speed list by position. A missing heart
 * rate becomes 0, but a missing altitude leaves the field out.
 */
function sent(type: SportEventType, minutes: number, start: number): SentWorkout {
  const { event, ...lists } = workoutRecord({ type, minutes, start });
  const { speedList = [], heartRateList = [], altitudeList = [], gpsList = [] } = lists;
  const seconds = (time: string) => (Date.parse(time) - start) / 1000;
  return {
    mode: modes[type],
    startTime: localTime(start),
    endTime: localTime(start + minutes * MINUTE),
    duration: minutes * 60,
    distance: event.distance,
    sum_altitude: event.climbingHeight,
    avg_pace: event.averageSpeedAlloc,
    avg_heartrate: event.averageHeartRate,
    steps: event.step,
    calories: event.calorie,
    lap_distance: event.poolDistance,
    laps: event.cycle,
    sportItems: speedList.map(({ updateTime, speedAlloc: pace }, at) => ({
      time: seconds(updateTime),
      pace,
      heartrate: heartRateList[at]?.rate ?? 0,
      ...(altitudeList[at] && { altitude: altitudeList[at].altitude }),
    })),
    sportGpsItems: gpsList.map(({ updateTime, ...place }) => ({
      time: seconds(updateTime),
      ...place,
    })),
  };
}

/** Three months of workouts of all kinds. The last one is still on the watch. */
export const pastWorkouts = (now: number): SentWorkout[] =>
  [0, 30, 60].flatMap((before) =>
    workouts
      .filter(({ daysAgo }) => before + daysAgo > 1)
      .map(({ type, minutes, daysAgo }) => {
        // With `before` 30, a workout of 3 days ago lands 33 days back. The filter drops those of
        // today and yesterday in the first round only.
        const day = new Date(now - (before + daysAgo) * DAY);
        return sent(type, minutes, onDay(day, 17 * 60 + 30).getTime());
      }),
  );

/**
 * A shift in degrees, not a place: about 6.2 to the south and 110.1 to the east. A point at
 * 46.2093, 6.1588 lands on 39.9999, 116.2755, and the track keeps its course.
 */
const BEIJING = { north: 39.9999 - 46.2093, east: 116.2755 - 6.1588 };

/** What not every workout is like: one lies in China, one has neither pace nor heart rate, one a mode without a name. */
export function unusualWorkouts(now: number): SentWorkout[] {
  const run = (minutes: number, daysAgo: number) =>
    sent(
      SportEventType.OutdoorRunning,
      minutes,
      onDay(new Date(now - daysAgo * DAY), 7 * 60 + 45).getTime(),
    );
  const abroad = run(48, 2);
  // Taking both averages out leaves `unmeasured` without these keys, rather than with a 0 that
  // would pass for a measurement.
  const { avg_pace, avg_heartrate, ...unmeasured } = run(25, 4);
  return [
    {
      ...abroad,
      sportGpsItems: abroad.sportGpsItems.map(({ latitude = 0, longitude = 0, ...rest }) => ({
        ...rest,
        latitude: latitude + BEIJING.north,
        longitude: longitude + BEIJING.east,
      })),
    },
    { ...unmeasured, sportItems: [], sportGpsItems: [] },
    { ...run(20, 5), mode: 8, sportGpsItems: [] },
  ];
}

/*
 * Makes the record that a workout's page is drawn from out of what the list already knows, without
 * a request. The mode decides which metrics stand in which row, and one formatter for each metric
 * gives the value and the unit. The charts are only names at this point.
 */
import dayjs from 'dayjs';
import type {
  ListedWorkout,
  WorkoutDetails,
  WorkoutFigure,
  WorkoutMetric,
} from '@/app/store/types/activity';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { BIKING, modeOf } from './modes';

type SportMetricFormatter = (workout: ListedWorkout) => Omit<WorkoutFigure, 'name'>;

const HOUR = 3600;

/** What the watch didn't measure counts 0. */
const counted = (value?: number) => Number(value) || 0;
const thousands = (value?: number) => numToFloat(counted(value) / 1000, 2);
const minutesOf = (seconds: number) =>
  [Math.floor(seconds / 60), Math.floor(seconds % 60)] as const;

const formatters: Record<WorkoutMetric, SportMetricFormatter> = {
  // Two hours and a quarter are 8100 seconds and more than an hour, so a decimal number of hours;
  // 1830 seconds become the pair [30, 30], which piecesOf writes with units of its own. A
  // difference that is NaN counts 0.
  time: ({ startTime, endTime }) => {
    const seconds = counted(dayjs(endTime).diff(startTime, 'second'));
    return {
      value: seconds > HOUR ? numToFloat(seconds / HOUR, 1) : minutesOf(seconds),
      unit: 'hours',
    };
  },
  distance: ({ distance }) => ({ value: thousands(distance), unit: 'km' }),
  elevation: ({ sum_altitude }) => ({ value: counted(sum_altitude), unit: 'meter' }),
  // The pace is in seconds for a kilometre: 330 reads 5'30". Biking turns it into a speed, where
  // 150 gives 3600 / 150 = 24 km/h, and a pace of 0 stays 0 instead of being divided by.
  speed: ({ mode, avg_pace }) => {
    const pace = counted(avg_pace);
    if (mode === BIKING) return { value: pace && Math.floor(HOUR / pace), unit: 'km/h' };
    return { value: `${minutesOf(pace).join("'")}"`, unit: 'min/km' };
  },
  rate: ({ avg_heartrate }) => ({ value: counted(avg_heartrate), unit: 'bpm' }),
  steps: ({ steps }) => ({ value: counted(steps), unit: '' }),
  // 40 laps of 25 give 1000. When either is missing the product is 0, and the distance takes its
  // place.
  swimming: ({ lap_distance, laps, distance }) => ({
    value: counted(lap_distance) * counted(laps) || counted(distance),
    unit: '',
  }),
  calories: ({ calories }) => ({ value: thousands(calories), unit: 'kcal' }),
};

/** What the workout's page shows until its samples have come. */
export function detailsOf(workout: ListedWorkout): WorkoutDetails {
  const { name: title, colors: color, statistics, charts } = modeOf(workout.mode);
  return {
    sportId: workout.id,
    bar: { title, color, period: dayjs(workout.startTime).format('dddd DD MMMM') },
    final: statistics.map((row) => row.map((name) => ({ name, ...formatters[name](workout) }))),
    charts,
  };
}

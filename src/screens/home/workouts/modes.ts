/*
 * Describes the kinds of workouts: their names, colours and icons, and the figures and charts on
 * their pages. A mode's number is its index in the table, so the entries can't be reordered, and a
 * new one belongs at the end. modeOf gives the running entry under another name for a number that
 * the table doesn't have.
 */
import type { WorkoutMetric } from '@/app/store/types/activity';
import type { IconName } from '@/ui';

export interface SportModeEntry {
  name: string;
  /**
   * The dark one is also used alone, for the icon in the list, the track and the charts.
   */
  colors: readonly [light: string, dark: string];
  icon: IconName;
  /**
   * The rows of the page from top to bottom, each with its metrics in order.
   */
  statistics: readonly (readonly WorkoutMetric[])[];
  charts: readonly WorkoutMetric[];
}

/**
 * The index of the BIKING entry below. detailsOf compares with it to show a speed instead of a
 * pace.
 */
export const BIKING = 2;

const effort = ['speed', 'rate', 'steps', 'calories'] as const;
const hilly = [['time', 'elevation', 'distance'], effort] as const;
const charts = ['elevation', 'speed', 'rate', 'steps'] as const;

/**
 * Stands outside the table because the indoor run and the fallback are copies of it with a few
 * fields replaced. A change here reaches them as well.
 */
const running: SportModeEntry = {
  name: 'RUNNING',
  colors: ['#ffb033', '#f26b02'],
  icon: 'running',
  statistics: [['time', 'distance'], effort],
  charts: ['speed', 'rate', 'steps'],
};

/** At the places of their numbers. */
const modes: readonly SportModeEntry[] = [
  {
    name: 'WALKING',
    colors: ['#fe5e3f', '#f50101'],
    icon: 'walking',
    statistics: [
      ['elevation', 'distance'],
      ['time', 'rate', 'steps', 'calories'],
    ],
    charts,
  },
  running,
  {
    name: 'BIKING',
    colors: ['#e37ee6', '#8c04b7'],
    icon: 'biking',
    statistics: hilly,
    charts: ['elevation', 'speed', 'rate'],
  },
  { name: 'TREKKING', colors: ['#ffeb86', '#ffa602'], icon: 'trekking', statistics: hilly, charts },
  { ...running, name: 'INDOOR RUN', charts },
  {
    name: 'TRIAL RUN',
    colors: ['#dafb93', '#90ed29'],
    icon: 'trailRun',
    statistics: hilly,
    charts,
  },
  {
    name: 'SWIMMING',
    colors: ['#69deec', '#0790a1'],
    icon: 'swimming',
    statistics: [['time', 'swimming', 'calories']],
    charts: ['rate', 'calories'],
  },
];

/** Watches know more modes than the app has pages for. */
export const modeOf = (mode: number): SportModeEntry =>
  modes[mode] ?? { ...running, name: 'WORKOUT' };

import type { MeasurementSystem } from './measurement';

/** The names under which the home, summary and live records hold the activities. */
export const ACTTYPE = {
  STEPS: 'STEPS',
  DISTANCE: 'DISTANCE',
  DURATION: 'DURATION',
  SLEEP: 'SLEEP',
  CAL: 'CAL',
  HRATE: 'AVGRATE',
  BODY_TEMPERATURE: 'BODY_TEMPERATURE',
} as const;

export type ActivityName = (typeof ACTTYPE)[keyof typeof ACTTYPE];

export interface Activity {
  /** In the service's paths. */
  KEY: string;
  /** Of an upload. */
  UNIT: string;
  /** In the database. */
  ACT_ID: number;
  /** Of what is measured now and then; the others are counted and add up. */
  decimals?: number;
  /** What has a goal: how much of what the service counts is one of what the goal is set in. */
  perGoalUnit?: number | Record<MeasurementSystem, number>;
}

/** In the order in which people read them. It also decides what "second" means: the duration, never the sleep. */
export const activities = {
  [ACTTYPE.STEPS]: { KEY: 'step', UNIT: 'step', ACT_ID: 1, perGoalUnit: 1 },
  [ACTTYPE.DISTANCE]: {
    KEY: 'distance',
    UNIT: 'meter',
    ACT_ID: 2,
    perGoalUnit: { METRIC: 1000, IMPERIAL: 1609 },
  },
  [ACTTYPE.DURATION]: { KEY: 'duration', UNIT: 'second', ACT_ID: 3, perGoalUnit: 60 },
  [ACTTYPE.CAL]: { KEY: 'calorie', UNIT: 'calorie', ACT_ID: 4, perGoalUnit: 1000 },
  [ACTTYPE.HRATE]: { KEY: 'heartrate', UNIT: 'bpm', ACT_ID: 5, decimals: 0 },
  [ACTTYPE.SLEEP]: { KEY: 'sleep', UNIT: 'second', ACT_ID: 6, perGoalUnit: 1 },
  [ACTTYPE.BODY_TEMPERATURE]: { KEY: 'bodytemp', UNIT: 'celsius', ACT_ID: 7, decimals: 1 },
} as const satisfies Record<ActivityName, Activity>;

export const activityNames = Object.keys(activities) as ActivityName[];

/** Whose values are samples; nights have records of their own. */
export const sampledNames = activityNames.filter((name) => name !== ACTTYPE.SLEEP);

/** The activities under the names that the code calls them by. */
export const ACTTYPE_OBJ = {
  STEP: activities.STEPS,
  DISTANCE: activities.DISTANCE,
  DURATION: activities.DURATION,
  CALORIE: activities.CAL,
  HEARTRATE: activities.AVGRATE,
  SLEEP: activities.SLEEP,
  BODY_TEMPERATURE: activities.BODY_TEMPERATURE,
} as const;

export type ActivityType = (typeof activities)[ActivityName];
export type ActivityKey = ActivityType['KEY'];
export type ActivityId = ActivityType['ACT_ID'];
export type GoalKey = Extract<ActivityType, { perGoalUnit: unknown }>['KEY'];

/** The activity type that a key, unit, number or name stands for. */
export function ACTTYPE_OBJ_SINGLE(value: string | number | null | undefined): ActivityType | null {
  const found = activityNames.find((name) => {
    const { KEY, UNIT, ACT_ID }: Activity = activities[name];
    return [KEY, UNIT, ACT_ID, name].includes(value ?? '');
  });
  return found ? activities[found] : null;
}

/** Of what is measured the last value of a day counts, and the mean of a longer time; all else adds up. */
export const isMeasured = (type: ActivityKey | ActivityName): boolean =>
  'decimals' in (ACTTYPE_OBJ_SINGLE(type) ?? {});

export type CountedName = {
  [Name in ActivityName]: (typeof activities)[Name] extends { decimals: number } ? never : Name;
}[Exclude<ActivityName, 'SLEEP'>];

/** What a watch counts together, in one record. */
export const countedNames = sampledNames.filter((name): name is CountedName => !isMeasured(name));

/** Under which key the goal is kept, of what has one. */
export function goalKeyOf(name: ActivityName): GoalKey | undefined {
  const type = activities[name];
  return 'perGoalUnit' in type ? type.KEY : undefined;
}

// An agreed name without a caller here.
/** The key that the service has for a name of the home record, and the other way round. */
export function ACTTYPE_BRIDGE(value: string): ActivityKey | ActivityName | null {
  for (const name of activityNames) {
    const { KEY } = activities[name];
    if (KEY === value) return name;
    if (name === value) return KEY;
  }
  return null;
}

/** The periods that activities are shown for. */
export const DATETYPE = { DAY: '1d', WEEK: '7d', MONTH: '1m' } as const;

export type DateType = (typeof DATETYPE)[keyof typeof DATETYPE];

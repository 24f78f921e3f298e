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

/** The key in the service's paths, the unit of an upload, and the number in the database. */
export const ACTTYPE_OBJ = {
  STEP: { KEY: 'step', UNIT: 'step', ACT_ID: 1 },
  DISTANCE: { KEY: 'distance', UNIT: 'meter', ACT_ID: 2 },
  DURATION: { KEY: 'duration', UNIT: 'second', ACT_ID: 3 },
  CALORIE: { KEY: 'calorie', UNIT: 'calorie', ACT_ID: 4 },
  HEARTRATE: { KEY: 'heartrate', UNIT: 'bpm', ACT_ID: 5 },
  SLEEP: { KEY: 'sleep', UNIT: 'second', ACT_ID: 6 },
  BODY_TEMPERATURE: { KEY: 'bodytemp', UNIT: 'celsius', ACT_ID: 7 },
} as const;

export type ActivityType = (typeof ACTTYPE_OBJ)[keyof typeof ACTTYPE_OBJ];
export type ActivityKey = ActivityType['KEY'];
export type ActivityId = ActivityType['ACT_ID'];

/** The order decides what "second" means: the duration, never the sleep. */
const byName: [ActivityType, ActivityName][] = [
  [ACTTYPE_OBJ.STEP, ACTTYPE.STEPS],
  [ACTTYPE_OBJ.DISTANCE, ACTTYPE.DISTANCE],
  [ACTTYPE_OBJ.DURATION, ACTTYPE.DURATION],
  [ACTTYPE_OBJ.CALORIE, ACTTYPE.CAL],
  [ACTTYPE_OBJ.HEARTRATE, ACTTYPE.HRATE],
  [ACTTYPE_OBJ.SLEEP, ACTTYPE.SLEEP],
  [ACTTYPE_OBJ.BODY_TEMPERATURE, ACTTYPE.BODY_TEMPERATURE],
];

/** The activity type that a key, unit, number or name stands for. */
export function ACTTYPE_OBJ_SINGLE(value: string | number | null | undefined): ActivityType | null {
  const found = byName.find(
    ([type, name]) =>
      type.KEY === value || type.UNIT === value || type.ACT_ID === value || name === value,
  );
  return found?.[0] ?? null;
}

/** The key that the service has for a name of the home record, and the other way round. */
export function ACTTYPE_BRIDGE(value: string): ActivityKey | ActivityName | null {
  for (const [{ KEY }, name] of byName) {
    if (KEY === value) return name;
    if (name === value) return KEY;
  }
  return null;
}

/** The periods that activities are shown for. */
export const DATETYPE = { DAY: '1d', WEEK: '7d', MONTH: '1m' } as const;

export type DateType = (typeof DATETYPE)[keyof typeof DATETYPE];

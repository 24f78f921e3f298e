import type { Kind } from '../../devices/Counted';
import type { Feature } from '../../devices/models';

/** What is somewhere on the road of a kind of record: its value by the time at which it was measured, in ms. */
export type Station = Map<number, string>;

/** What each kind is called at the service, its number in the phone's database, and the feature that measures it. */
export const types = {
  steps: { type: 'step', id: 1, feature: 'StepHistory' },
  heartRate: { type: 'heartrate', id: 5, feature: 'HeartRateHistory' },
  bodyTemperature: { type: 'bodytemp', id: 7, feature: 'BodyTemperature' },
  sleep: { type: 'sleep', id: 6, feature: 'SleepHistory' },
} as const satisfies Record<Kind, { type: string; id: number; feature: Feature }>;

import { SleepState } from '@/app/config/SleepState';

/** What the service calls the states of sleep. */
export const stateNames: Record<SleepState, string> = {
  [SleepState.START]: 'BEGIN',
  [SleepState.END]: 'END',
  [SleepState.LIGHT_SLEEP]: 'LIGHT',
  [SleepState.DEEP_SLEEP]: 'DEEP',
  [SleepState.AWAKE]: 'AWAKE',
};

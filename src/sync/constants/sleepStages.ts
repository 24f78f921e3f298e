export { SleepState as SLEEP_STATE } from '@/app/config/SleepState';

/** What the service calls the watch's sleep states, at the place of each state's number. */
export const SLEEP_NAME = ['BEGIN', 'END', 'LIGHT', 'DEEP', 'AWAKE'] as const;

export type SleepName = (typeof SLEEP_NAME)[number];

export const SLEEP_TYPE: { readonly [Name in SleepName]: Name } = {
  BEGIN: 'BEGIN',
  LIGHT: 'LIGHT',
  DEEP: 'DEEP',
  AWAKE: 'AWAKE',
  END: 'END',
};

/** In the sleep charts. */
export const SLEEP_COLOR: Readonly<Record<SleepName, string>> = {
  BEGIN: '#d371c5',
  LIGHT: '#2aa5e4',
  DEEP: '#1f78a3',
  AWAKE: '#d371c5',
  END: 'transparent',
};

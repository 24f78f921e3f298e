/** The functions that a watch button can take. */
export const CustomWatchButtonsType = {
  DIM_SCREEN: { value: 1, title: 'DIM_SCREEN' },
  HEART_RATE: { value: 2, title: 'HEART_RATE' },
  CALENDAR: { value: 3, title: 'CALENDAR' },
  MUSIC_CONTROL: { value: 4, title: 'MUSIC_CONTROL' },
  TIMER: { value: 12, title: 'TIMER' },
  CAMERA: { value: 6, title: 'CAMERA' },
  ALARM: { value: 7, title: 'ALARM' },
  WEATHER: { value: 8, title: 'WEATHER' },
  HOME_TIME_ZONE: { value: 9, title: 'HOME_TIME_ZONE' },
  NOTIFICATION_LIST: { value: 10, title: 'NOTIFICATION_LIST' },
  SMS_LIST: { value: 11, title: 'SMS_LIST' },
  STOPWATCH: { value: 5, title: 'STOPWATCH' },
  MISSED_CALLS: { value: 13, title: 'MISSED_CALLS' },
  ACTIVITY_DATA: { value: 14, title: 'ACTIVITY_DATA' },
  SLEEP_DATA: { value: 15, title: 'SLEEP_DATA' },
  FIND_MY_PHONE: { value: 16, title: 'FIND_MY_PHONE' },
  NONE: { value: 0, title: 'NONE' },
  DONT_DISTURB: { value: 17, title: 'DONT_DISTURB' },
  SILENT_MODE: { value: 18, title: 'SILENT_MODE' },
  FLIGHT_MODE: { value: 19, title: 'FLIGHT_MODE' },
} as const;

export type CustomWatchButton =
  (typeof CustomWatchButtonsType)[keyof typeof CustomWatchButtonsType];

export enum CustomWatchButtonWhichOne {
  UP = 0,
  DOWN = 1,
  /** Short press of the side button. */
  OTS_SHORT = 2,
  /** Long press of the side button. */
  OTS_LONG = 3,
}

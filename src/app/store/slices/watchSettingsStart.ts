import type { WatchSettings } from '../types/cache';

/** What the settings pages show until the watch was read. */
export const watchSettingsStart = (): WatchSettings => ({
  heartRate: { autoTrack: true, every: 300, hrRangeAlert: true, lowHr: 60, highHr: 180 },
  inactivity: {
    activate: false,
    after: 900,
    afterBit: 'min',
    start: '00:00',
    end: '00:00',
    customRepeat: 'TU',
  },
  linkActivityTrackers: { googleFit: false, strava: false },
  sleep: { activate: false, bedTime: 0, awakeTime: 0, repeat: [] },
  timeAndDate: { is12hours: false, date: 0 },
  secondTimeZone: { city: 'Geneva', time: 0 },
  screenTimeOut: { level: 0, time: 5 },
  snooze: { minutes: 1 },
  soundMode: {},
  tracking: { isEnable: false },
  leftHand: { isEnable: true },
  wristFlick: { isEnable: false },
  largeText: { isEnable: false },
  calories: { isEnable: false },
  powerOffMode: { mode: 0 },
  nightMode: { mode: 1, hasDial: false },
  noDisturb: { isEnabled: false, startMin: 0, endMin: 0 },
});

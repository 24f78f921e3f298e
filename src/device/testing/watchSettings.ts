import { NotifySource } from '@/app/config/notifications';
import { RemindMode } from '@/app/config/reminders';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { WatchSettings } from '@/app/store/types/cache';
import { ble } from '../ble';

interface Setting<Value> {
  protocol: string;
  write: (value: Value) => Promise<unknown>;
  /** Answers what its page then shows. */
  read: () => Promise<unknown>;
  /** The first, then one that the watch refuses. */
  values: [Value, Value];
  /** How the first reaches the watch. */
  sends: [operation: string, ...args: unknown[]];
}

const setting = <Value>(each: Setting<Value>) => each as Setting<unknown>;

/** Read anew, into a record that knows nothing of the watch yet. */
const shown = (name: keyof WatchSettings, read: () => Promise<unknown>) => async () => {
  stateStore.dispatch(AppActions.cacheResetWatchSetting());
  await read();
  return stateStore.getState().cache.settings[name];
};

/** The same for what the app keeps over restarts. */
const kept =
  <Name extends 'bodyTemp' | 'notification'>(name: Name, read: () => Promise<unknown>) =>
  async () => {
    const { bodyTemperature, notification } = AppActions;
    stateStore.dispatch(
      bodyTemperature({ autoTrack: false, every: 0, rangeAlert: false, highTemp: 0 }),
    );
    stateStore.dispatch(notification({ settings: [] }));
    await read();
    return stateStore.getState().local[name];
  };

const week = [1, 2, 3, 4, 5];
const calls = { source: NotifySource.PHONE_CALL, mode: RemindMode.VIBRATION };
const notifications = (isEnable: boolean) => [{ ...calls, isEnable }];

/** What a person can set on a watch. */
export const watchSettings: Record<string, Setting<unknown>> = {
  wristFlick: setting({
    protocol: 'IHandUpProtocol',
    write: ble.setWristFlickConfig,
    read: shown('wristFlick', ble.getWristFlickConfig),
    values: [{ isEnable: true }, { isEnable: false }],
    sends: ['enableHandup', true],
  }),
  screenTimeOut: setting({
    protocol: 'IBacklightProtocol',
    write: ble.setScreenTimeOutConfig,
    read: shown('screenTimeOut', ble.getScreenTimeOutConfig),
    values: [
      { level: 2, time: 30 },
      { level: 2, time: 60 },
    ],
    sends: ['setBacklight', 2, 30],
  }),
  largeText: setting({
    protocol: 'ILargeTextProtocol',
    write: ble.setLargeTextConfig,
    read: shown('largeText', ble.getLargeTextConfig),
    values: [{ isEnable: true }, { isEnable: false }],
    sends: ['setLargeText', true],
  }),
  leftHand: setting({
    protocol: 'ILeftHandProtocol',
    write: ble.setLeftHandConfig,
    read: shown('leftHand', ble.getLeftHandConfig),
    values: [{ isEnable: false }, { isEnable: true }],
    sends: ['enableLeftHand', false],
  }),
  powerOffMode: setting({
    protocol: 'IPowerOffModeProtocol',
    write: ble.setPowerOffMode,
    read: shown('powerOffMode', ble.getPowerOffMode),
    values: [{ mode: 1 }, { mode: 0 }],
    sends: ['setPowerOffMode', 1],
  }),
  nightMode: setting({
    protocol: 'IAnalogModeProtocol',
    write: ble.setNightMode,
    read: shown('nightMode', ble.getNightMode),
    values: [
      { mode: 2, hasDial: true },
      { mode: 3, hasDial: true },
    ],
    sends: ['setAnalogMode', { mode: 2, hasDial: true }],
  }),
  soundMode: setting({
    protocol: 'IRemindModeProtocol',
    write: ({ isRingEnable, isVibrationEnable }) =>
      ble.setSoundMode(isRingEnable, isVibrationEnable),
    read: ble.getSoundMode,
    values: [
      { isRingEnable: false, isVibrationEnable: true },
      { isRingEnable: true, isVibrationEnable: true },
    ],
    sends: ['setRemindMode', { isRingEnable: false, isVibrationEnable: true }],
  }),
  calories: setting({
    protocol: 'ICalorieTypeProtocol',
    write: ble.setCaloriesConfig,
    read: shown('calories', ble.getCaloriesConfig),
    values: [{ isEnable: true }, { isEnable: false }],
    sends: ['setEnableRestingCalorie', true],
  }),
  inactivity: setting({
    protocol: 'IInActivityProtocol',
    write: ble.setInActivity,
    read: shown('inactivity', ble.getInActivity),
    values: [
      { activate: true, after: 1800, start: 480, end: 1200, mode: week },
      { activate: false, after: 1800, start: 480, end: 1200, mode: week },
    ],
    sends: ['setInActivity', true, 1800, 480, 1200, week],
  }),
  sleep: setting({
    protocol: 'ISleepProtocol',
    write: ble.setSleepConfig,
    read: shown('sleep', ble.getSleepConfig),
    values: [
      { activate: true, bedTime: 1320, awakeTime: 420, repeat: week },
      { activate: true, bedTime: 1320, awakeTime: 480, repeat: week },
    ],
    sends: ['setSleep', { isEnable: true, startMin: 1320, endMin: 420, mode: week }],
  }),
  snooze: setting({
    protocol: 'ISnoozeProtocol',
    write: ({ minutes }) => ble.setSnooze(minutes * 60),
    read: shown('snooze', ble.getSnooze),
    values: [{ minutes: 1.5 }, { minutes: 7 }],
    sends: ['setSnoozeTime', 90],
  }),
  noDisturb: setting({
    protocol: 'INoDisturbProtocol',
    write: ble.setNoDisturb,
    read: shown('noDisturb', ble.getNoDisturb),
    values: [
      { isEnabled: true, startMin: 1380, endMin: 360 },
      { isEnabled: false, startMin: 1380, endMin: 360 },
    ],
    sends: ['setNoDisturb', true, 1380, 360],
  }),
  tracking: setting({
    protocol: 'IActivityTrackingProtocol',
    write: ble.setTrackingConfig,
    read: shown('tracking', ble.getTrackingConfig),
    values: [{ isEnable: true }, { isEnable: false }],
    sends: ['enableActivityTracking', true],
  }),
  timeAndDate: setting({
    protocol: 'ITimeFormatProtocol',
    write: ble.setTimeAndDateConfig,
    read: shown('timeAndDate', ble.getTimeAndDateConfig),
    values: [
      { is12hours: true, date: 1 },
      { is12hours: false, date: 1 },
    ],
    sends: ['setTimeFormat', 1, true],
  }),
  heartRate: setting({
    protocol: 'IHeartRateProtocol',
    write: ble.setHrTimerConfig,
    read: shown('heartRate', ble.getHeartRateConfig),
    values: [
      { autoTrack: true, every: 900 },
      { autoTrack: false, every: 900 },
    ],
    sends: ['setTimer', true, 900],
  }),
  heartRateAlert: setting({
    protocol: 'IHeartRateProtocol',
    write: ble.setHrAlertConfig,
    read: shown('heartRate', ble.getHeartRateConfig),
    values: [
      { hrRangeAlert: true, lowHr: 55, highHr: 160 },
      { hrRangeAlert: true, lowHr: 55, highHr: 170 },
    ],
    sends: ['setAlert', true, 55, 160],
  }),
  bodyTemperature: setting({
    protocol: 'IBodyTemperatureProtocol',
    write: ({ autoTrack, every }) => ble.setBodyTempTimerConfig(autoTrack, every),
    read: kept('bodyTemp', ble.getBodyTempConfig),
    values: [
      { autoTrack: true, every: 120 },
      { autoTrack: false, every: 120 },
    ],
    sends: ['setTimer', true, 120],
  }),
  bodyTemperatureAlert: setting({
    protocol: 'IBodyTemperatureProtocol',
    write: ({ rangeAlert, highTemp }) => ble.setBodyTempAlertConfig(rangeAlert, highTemp),
    read: kept('bodyTemp', ble.getBodyTempConfig),
    values: [
      { rangeAlert: true, highTemp: 38.5 },
      { rangeAlert: false, highTemp: 38.5 },
    ],
    sends: ['setAlert', true, 38.5],
  }),
  notifications: setting({
    protocol: 'INotifySettingProtocol',
    write: ({ settings }) => ble.setNotificationConfig(settings, settings),
    read: kept('notification', ble.getNotifySetting),
    values: [{ settings: notifications(false) }, { settings: notifications(true) }],
    sends: ['setNotifySetting', notifications(false), notifications(false)],
  }),
};

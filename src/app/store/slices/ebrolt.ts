import { createReducer, current } from '@reduxjs/toolkit';
import { distinct } from '@/app/utils/lists/records';
import { AppActions } from '../actions/AppActions';
import { handlersOf, once } from '../handlers';
import type { EbroltState } from '../types/ebrolt';
import { intakesByMonth } from './intakesByMonth';
import { firstFieldDiffers } from './sameText';

export const ebroltStart = once((): EbroltState => ({
  deviceInfo: [],
  lastConnectedDevice: {
    isConnect: false,
    firmwareVer: '',
    isPairing: false,
    deviceName: '',
    manualReconnect: false,
    deviceObj: {},
  },
  latestFirmware: {},
  reminders: {
    alertType: 2,
    isAuto: true,
    every: 120,
    doNotDisturb: false,
    wakeUp: ['7', '0'],
    bedTime: ['22', '0'],
    nextReminder: '2022-01-01 23:59:00',
  },
  manualReminders: [],
  goals: {},
  intakes: {},
  waterAppleHealth: { records: [], lastUploadDate: null },
  uvConfig: { isAuto: true, every: 24, lastUvCycle: 0, cleaning: 0 },
  settings: {
    volumeUnit: 'L',
    temperatureUnit: '°C',
    timeFormat: '24h',
    brightnessLevel: 1,
    screenTimeout: 5,
  },
}));

const { merge, reset } = handlersOf(ebroltStart);

export const ebrolt = createReducer(ebroltStart, (builder) => {
  builder
    .addCase(AppActions.ebroltDeviceInfo.add, (state, { payload }) => {
      state.deviceInfo = distinct([...payload, ...state.deviceInfo], 'serialNumber');
    })
    .addCase(AppActions.ebroltDeviceInfo.del, (state, { payload }) => {
      state.deviceInfo = state.deviceInfo.filter(({ serialNumber }) => serialNumber !== payload);
    })
    .addCase(AppActions.ebroltDeviceInfo.rep, (state, { payload = [] }) => {
      state.deviceInfo = payload;
    })
    .addCase(AppActions.ebroltCurrentDevice, merge('lastConnectedDevice'))
    .addCase(AppActions.clearEbroltCurrentDevice, reset('lastConnectedDevice'))
    .addCase(AppActions.ebroltLatestFirmware, merge('latestFirmware'))
    .addCase(AppActions.ebroltReminders, merge('reminders'))
    .addCase(AppActions.ebroltManualReminders.add, (state, { payload }) => {
      // Positions below stay empty; a restart brings them back as null.
      state.manualReminders[payload.clockId] = payload;
    })
    .addCase(AppActions.ebroltManualReminders.del, (state, { payload }) => {
      state.manualReminders = state.manualReminders.filter((one) => one?.clockId !== payload);
    })
    .addCase(AppActions.ebroltManualReminders.batchInsert, (state, { payload = [] }) => {
      state.manualReminders = payload;
    })
    .addCase(AppActions.ebroltGoals, (state, { payload }) => {
      if (firstFieldDiffers(payload, state.goals)) Object.assign(state.goals, payload);
    })
    .addCase(AppActions.ebroltIntakes, (state, { payload }) => {
      state.intakes = intakesByMonth(current(state).intakes, payload);
    })
    .addCase(AppActions.ebroltAppleHealth.saveToAppleHealth, (state, { payload }) => {
      state.waterAppleHealth.records = state.waterAppleHealth.records.concat(payload);
    })
    .addCase(AppActions.ebroltAppleHealth.updateUploadTime, (state, { payload }) => {
      state.waterAppleHealth.lastUploadDate = payload;
    })
    .addCase(AppActions.ebroltUVConfig, merge('uvConfig'))
    .addCase(AppActions.resetEbroltUVConfig, reset('uvConfig'))
    .addCase(AppActions.ebroltSettings, merge('settings'))
    .addCase(AppActions.resetEbroltSettings, reset('settings'));
});

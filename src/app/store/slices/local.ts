import { createReducer } from '@reduxjs/toolkit';
import { distinct } from '@/app/utils/lists/records';
import { AppActions } from '../actions/AppActions';
import { createRMergeReducer, handlersOf } from '../handlers';
import { localStart } from './localStart';

const { merge, replace, reset } = handlersOf(localStart);

export const local = createReducer(localStart, (builder) => {
  builder
    .addCase(AppActions.addReminder, (state, { payload }) => {
      state.reminders.push(payload);
    })
    .addCase(AppActions.editReminder, (state, { payload: { index, reminder } }) => {
      state.reminders.splice(index, 1, reminder);
    })
    .addCase(AppActions.removeReminder, (state, { payload }) => {
      state.reminders.splice(payload, 1);
    })
    .addCase(AppActions.resetReminders, replace('reminders'))
    .addCase(AppActions.goals, merge('goals'))
    .addCase(AppActions.resetGoals, reset('goals'))
    .addCase(AppActions.localProfile, merge('profile'))
    .addCase(AppActions.localUnit, replace('unit'))
    .addCase(AppActions.localSecondeTime, ({ secondTimeZone }, { payload }) => {
      Object.assign(secondTimeZone, { isUnchosen: undefined }, payload);
    })
    .addCase(AppActions.resetSecondTimeZone, reset('secondTimeZone'))
    .addCase(AppActions.deviceBattery, replace('battery'))
    .addCase(AppActions.device.fill, replace('device'))
    .addCase(AppActions.device.update, merge('device'))
    .addCase(AppActions.deviceStorage.add, (state, { payload }) => {
      state.deviceStorage = distinct([...payload, ...state.deviceStorage], 'id');
    })
    .addCase(AppActions.deviceStorage.del, (state, { payload }) => {
      state.deviceStorage = state.deviceStorage.filter(({ id }) => id !== payload);
    })
    .addCase(AppActions.deviceStorage.rep, (state, { payload = [] }) => {
      state.deviceStorage = payload;
    })
    .addCase(AppActions.weatherConfig, merge('weatherConfig'))
    .addCase(AppActions.resetWeatherConfig, reset('weatherConfig'))
    .addCase(AppActions.changeHomeMode, replace('homeMode'))
    .addCase(AppActions.todayActivity, merge('todayActivity'))
    .addCase(AppActions.notification, merge('notification'))
    .addCase(AppActions.sportCache, (state, { payload }) => {
      Object.assign(state.toPost.sportCache, payload);
    })
    .addCase(AppActions.heartAlert, merge('heartAlert'))
    .addCase(AppActions.lastSyncProfileTime, replace('lastSyncProfileTime'))
    .addCase(AppActions.deviceTypeList, (state, { payload }) => {
      state.deviceTypeList = [...payload];
    })
    .addCase(AppActions.earbudsTypeList, (state, { payload }) => {
      state.earbudsTypeList = [...payload];
    })
    .addCase(AppActions.env, (state) => {
      state.env = !state.env;
    })
    .addCase(AppActions.saveCustomWatchButtons, replace('customWatchButtonsValue'))
    .addCase(AppActions.firmwareInformation, replace('firmwareInformation'))
    .addCase(AppActions.deviceInformation, replace('deviceInformation'))
    .addCase(AppActions.appState, replace('appState'))
    .addCase(AppActions.deviceCategory, replace('deviceCategory'))
    .addCase(AppActions.isOryneConnected, replace('isOryneConnected'))
    .addCase(AppActions.isWatchConnected, replace('isWatchConnected'))
    .addCase(AppActions.updateEqualizer, merge('equalizer'))
    .addCase(AppActions.bodyTemperature, merge('bodyTemp'))
    .addCase(AppActions.healthPermission, (state, { payload = {} }) => {
      const [first] = Object.entries(payload);
      if (first) state.localHealthPermission[first[0]] = first[1];
    });
  createRMergeReducer(builder, 'savedInWatchList', AppActions.savedInWactchList);
});

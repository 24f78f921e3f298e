import { createReducer } from '@reduxjs/toolkit';
import { distinct } from '@/app/utils/lists/records';
import { AppActions } from '../actions/AppActions';
import { handlersOf, once } from '../handlers';
import type { QuendoState } from '../types/quendo';

export const quendoStart = once((): QuendoState => ({
  wifiInfo: { ssid: '' },
  deviceInfo: [],
  record: { temperature: 21.2, co2Level: 360, humidity: 55, chargingCount: 1 },
}));

const { merge } = handlersOf(quendoStart);

export const quendo = createReducer(quendoStart, (builder) => {
  builder
    .addCase(AppActions.quendoWifiInfo, merge('wifiInfo'))
    .addCase(AppActions.quendoDeviceInfo.add, (state, { payload }) => {
      state.deviceInfo = distinct([...state.deviceInfo, ...payload], 'id');
    })
    .addCase(AppActions.quendoDeviceInfo.del, (state, { payload }) => {
      state.deviceInfo = state.deviceInfo.filter(({ id }) => id !== payload);
    })
    .addCase(AppActions.quendoDeviceInfo.rep, (state, { payload = [] }) => {
      state.deviceInfo = payload;
    })
    .addCase(AppActions.quendoRecord.add, merge('record'))
    .addCase(AppActions.quendoRecord.clear, (state, { payload = {} }) => {
      state.record = payload;
    });
});

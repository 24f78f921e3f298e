import { createReducer } from '@reduxjs/toolkit';
import { AppActions } from '../actions/AppActions';
import { handlersOf, once } from '../handlers';
import type { TarvelState } from '../types/tarvel';
import { firstFieldDiffers, sameText } from './sameText';

const noMonth: object = { data: [], average: '--', change: '--', weighIns: 0, month: '' };

export const tarvelStart = once((): TarvelState => ({
  wifiInfo: { ssid: '', isModify: false },
  deviceInfo: {},
  userInfo: { scaleRoleInfo: {}, isInvitedUser: false },
  tokenInfo: {},
  extraProfile: { pseudonym: '', goalWeight: 0, goalWeightUnit: '', goalWeightType: '' },
  monthlyMeasurements: { ...noMonth },
  measurementDetails: {},
  chartMeasurements: {
    status: 'normal',
    data: [],
    $data: {},
    unit: {},
    trend: {},
    loadedYear: [],
  },
  bodyCompositionUnit: 'KG/LB',
  otaUrl: { otaUrl: '' },
  tutorial: { show: 10, lastShownTime: 0 },
  googleFitStatus: { weight: 1, heartRate: 1, isFirstUse: true },
  smartNotificationStatus: { measurement: 1, progress: 1, goal: 1, reminder: 1 },
}));

const { merge, replace } = handlersOf(tarvelStart);

export const tarvel = createReducer(tarvelStart, (builder) => {
  builder
    .addCase(AppActions.tarvelWifiInfo, merge('wifiInfo'))
    .addCase(AppActions.tarvelDeviceInfo, merge('deviceInfo'))
    .addCase(AppActions.clearTarvelDeviceInfo, replace('deviceInfo'))
    .addCase(AppActions.tarvelUserInfo, merge('userInfo'))
    .addCase(AppActions.tarvelInvitationToken, merge('tokenInfo'))
    .addCase(AppActions.tarvelExtraProfile, merge('extraProfile'))
    .addCase(AppActions.tarvelMonthlyMeasurements, (state, { payload }) => {
      const merged = { ...state.monthlyMeasurements, ...payload };
      if (!sameText(merged, state.monthlyMeasurements)) state.monthlyMeasurements = merged;
    })
    .addCase(AppActions.tarvelMeasurementDetails, (state, { payload }) => {
      if (firstFieldDiffers(payload, state.measurementDetails))
        Object.assign(state.measurementDetails, payload);
    })
    .addCase(AppActions.tarvelChartMeasurements, merge('chartMeasurements'))
    .addCase(AppActions.bodyCompositionUnit, replace('bodyCompositionUnit'))
    .addCase(AppActions.otaUrl, merge('otaUrl'))
    .addCase(AppActions.tarvelTutorialStatus, merge('tutorial'))
    .addCase(AppActions.googleFitStatus, merge('googleFitStatus'))
    .addCase(AppActions.tarvelNotification, merge('smartNotificationStatus'));
});

import { createReducer } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { today } from '@/app/utils/dates/days';
import { themes } from '@/ui/theme/themes';
import { AppActions } from '../actions/AppActions';
import { createRMergeReducer, handlersOf, once } from '../handlers';
import type { CacheState } from '../types/cache';
import { watchSettingsStart } from './watchSettingsStart';

export const cacheStart = once((): CacheState => {
  const day = today();
  return {
    avatar: null,
    shareBackground: null,
    calendar: { dateType: 0, color: themes.chartColor.red },
    profile: {
      country: 'CH',
      locale: '',
      tz: '',
      firstName: '',
      lastName: '',
      gender: 'MALE',
      height: 170,
      heightUnit: 'METRIC',
      weight: 65,
      weightUnit: 'METRIC',
      dateOfBirth: [1991, 0, 1],
    },
    cacheDate: day,
    cacheTab: '',
    unit: 'METRIC',
    activity: {
      STEPS: 0,
      DURATION: 0,
      DISTANCE: 0,
      CAL: 0,
      AVGRATE: 0,
      SLEEP: 0,
      period: [day],
      dateType: '1d',
      BODY_TEMPERATURE: 0,
    },
    summary: { period: '', dateType: '1d', color: themes.color.yellow, result: {} },
    sportsList: {},
    sportDetails: {
      bar: {
        color: ['#ffb033', '#f26b02'],
        title: 'RUNNING',
        date: dayjs().format('dddd DD MMMM'),
      },
      final: [[]],
    },
    weather: { celsius: 0, fahrenheit: 0, pressure: 0, weatherList: [] },
    settings: watchSettingsStart(),
    watchface: {},
    watchface$1: {},
    watchfaceConfig: {},
    reminderMaxCount: { maxCount: 10 },
    supportedTarget: [],
    recommendedWaterGoal: 0,
  };
});

const { merge, replace, reset } = handlersOf(cacheStart);

export const cache = createReducer(cacheStart, (builder) => {
  builder
    .addCase(AppActions.cacheAvatar, replace('avatar'))
    .addCase(AppActions.cacheShareBackground, replace('shareBackground'))
    .addCase(AppActions.cacheCalendar, merge('calendar'))
    .addCase(AppActions.cacheProfile, merge('profile'))
    .addCase(AppActions.cacheDate, replace('cacheDate'))
    .addCase(AppActions.cacheTab, replace('cacheTab'))
    .addCase(AppActions.cacheUnit, replace('unit'))
    .addCase(AppActions.activityHome, merge('activity'))
    .addCase(AppActions.cacheSportsList, merge('sportsList'))
    .addCase(AppActions.weather, merge('weather'))
    .addCase(AppActions.cacheWatchSetting, (state, { payload }) => {
      Object.assign(state.settings[payload.type], payload.value);
    })
    .addCase(AppActions.cacheResetWatchSetting, reset('settings'))
    .addCase(AppActions.reminderMaxCount, replace('reminderMaxCount'))
    .addCase(AppActions.supportedTarget, replace('supportedTarget'))
    .addCase(AppActions.cacheRecommendedWaterGoal, replace('recommendedWaterGoal'));
  createRMergeReducer(builder, 'summary', AppActions.cacheSummary);
  createRMergeReducer(builder, 'sportDetails', AppActions.cacheSportsDetails);
  createRMergeReducer(builder, 'watchface', AppActions.cacheWatchface);
  createRMergeReducer(builder, 'watchface$1', AppActions.cacheWatchfaceShow);
  createRMergeReducer(builder, 'watchfaceConfig', AppActions.watchfaceConfig);
});

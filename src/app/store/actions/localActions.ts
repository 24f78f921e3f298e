import type { ProductId } from '@/app/config/productIds';
import type { AppStateName } from '@/platform/phonePort';
import type { LocalState } from '../types/local';
import type { Reminder } from '../types/reminders';
import type { CurrentDevice, WearableDevice } from '../types/WearableDevice';
import { declare } from './declare';

type Part<Field extends keyof LocalState> = Partial<LocalState[Field]>;

export const localActions = {
  addReminder: declare<Reminder>('ADD_REMINDER'),
  removeReminder: declare<number>('REMOVE_REMINDER'),
  editReminder: declare<{ index: number; reminder: Reminder }>('EDIT_REMINDER'),
  resetReminders: declare<Reminder[]>('RESET_REMINDERS'),
  goals: declare<Part<'goals'>>('GOALS'),
  resetGoals: declare('RESET_GOALS'),
  localProfile: declare<Part<'profile'>>('LOCAL_PROFILE'),
  todayActivity: declare<LocalState['todayActivity']>('TODAY_ACTIVITY'),
  device: {
    fill: declare<CurrentDevice>('DEVICE_FILL'),
    update: declare<CurrentDevice>('DEVICE_UPDATE'),
  },
  deviceBattery: declare<number>('DEVICE_BATTERY'),
  weatherConfig: declare<Part<'weatherConfig'>>('WEATHER_CONFIG'),
  resetWeatherConfig: declare('RESET_WEATHER_CONFIG'),
  deviceStorage: {
    add: declare<WearableDevice[]>('DEVICE_STORAGE_ADD'),
    del: declare<string>('DEVICE_STORAGE_DEL'),
    rep: declare<WearableDevice[] | undefined>('DEVICE_STORAGE_REP'),
  },
  sportCache: declare<Partial<LocalState['toPost']['sportCache']>>('SPORT_CACHE_TOPOST'),
  localUnit: declare<LocalState['unit']>('LOCAL_UNIT'),
  notification: declare<Part<'notification'>>('SETTING_NOTIFICATION'),
  heartAlert: declare<Part<'heartAlert'>>('HEART_ALERT'),
  localSecondeTime: declare<Part<'secondTimeZone'>>('SECONDE_TIME'),
  resetSecondTimeZone: declare('RESET_SECOND_TIME_ZONE'),
  lastSyncProfileTime: declare<number>('LAST_SYNC_PROFILE_TIME'),
  deviceTypeList: declare<ProductId[]>('DEVICE_TYPE_LIST'),
  earbudsTypeList: declare<string[]>('EARBUDS_TYPE_LIST'),
  env: declare('ENV'),
  appState: declare<AppStateName>('APP_STATE'),
  changeHomeMode: declare<LocalState['homeMode']>('CHANGE_HOME_MODE'),
  savedInWactchList: declare<string | string[]>('SAVED_IN_WATCH_LIST'),
  replaceSavedInWactchList: declare<string[]>('SAVED_IN_WATCH_LIST_REPLACE'),
  saveCustomWatchButtons: declare<LocalState['customWatchButtonsValue']>('CUSTOM_WATCH_BUTTONS'),
  firmwareInformation: declare<string>('FIRMWARE_INFORMATION'),
  deviceInformation: declare<LocalState['deviceInformation']>('DEVICE_INFORMATION'),
  deviceCategory: declare<string>('DEVICE_CATEGORY'),
  isOryneConnected: declare<boolean>('IS_ORYNE_CONNECTED'),
  isWatchConnected: declare<boolean>('IS_WATCH_CONNECTED'),
  updateEqualizer: declare<Part<'equalizer'>>('UPDATE_EQUALIZER'),
  healthPermission: declare<Record<string, boolean> | undefined>('HEALTHPERMISSION'),
  bodyTemperature: declare<Part<'bodyTemp'>>('BODY_TEMPERATURE'),
};

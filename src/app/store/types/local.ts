import type { GoalKey } from '@/app/config/activityTypes';
import type { MeasurementSystem } from '@/app/config/measurement';
import type { ProductId } from '@/app/config/productIds';
import type { AppStateName } from '@/platform/phonePort';
import type { Reminder } from './reminders';
import type { CurrentDevice, WearableDevice } from './WearableDevice';

export type WeatherUnit = 'Celsius' | 'Fahrenheit';

/** Texts: calories in kcal, duration in minutes, sleep in seconds, distance in its unit. */
export interface Goals extends Record<GoalKey, string> {
  distanceUnit: string;
}

/** Imperial height is in inches, imperial weight in pounds. */
export interface LocalProfile {
  /** Year, month from 0, day; empty when unknown. */
  dateOfBirth: number[];
  gender: string;
  height: number | null;
  heightUnit: MeasurementSystem;
  weight: number | null;
  weightUnit: MeasurementSystem;
  country: string;
  avatar?: string;
  firstName?: string;
  lastName?: string;
  nickName?: string;
  email?: string;
  tz?: string;
  locale?: string;
}

export interface SecondTimeZone {
  city: string;
  /** Seconds east of UTC. */
  time: number;
  id: string;
  /** Its IANA zone. */
  timezone?: string;
  /** Nobody has chosen it on this phone: the watch's own takes its place. */
  isUnchosen?: boolean;
}

export interface WeatherConfig {
  auto: boolean;
  city: string;
  units: WeatherUnit;
  isSupportSwitchUnit: boolean;
  query: string;
}

/** One source of watch alerts with how the watch shows it. */
export interface NotifySetting {
  source: number;
  isEnable: boolean;
  mode: number;
}

export interface NotificationState {
  settings: NotifySetting[];
  modes: { source: number; modes: number[] }[];
  antiLost: boolean;
}

/** What a picker offers: the listed values, or those from `min` to `max`. */
export interface PickerRange {
  isList: boolean;
  list?: number[];
  min?: number;
  max?: number;
  step?: number;
}

export interface Equalizer {
  isTurnedOn: boolean;
  isPreset: boolean;
  baseFreqValues: string[];
  bandLevel: number[];
  storedSelectedItemIndex: number;
  customProfiles: { name: string; values: number[] }[];
}

export interface BodyTempSettings {
  autoTrack: boolean;
  /** Minutes. */
  every: number;
  rangeAlert: boolean;
  /** Degrees Celsius. */
  highTemp: number;
}

export interface DeviceInformation {
  deviceId?: string;
  serialNumber?: string;
  macAddress?: string;
  model?: string;
}

export interface LocalState {
  reminders: Reminder[];
  goals: Goals;
  profile: LocalProfile;
  unit: MeasurementSystem;
  secondTimeZone: SecondTimeZone;
  battery: number;
  device: CurrentDevice;
  /** Paired devices, the latest first. */
  deviceStorage: WearableDevice[];
  weatherConfig: WeatherConfig;
  homeMode: 'rows' | 'circles';
  todayActivity: Record<string, unknown>;
  notification: NotificationState;
  toPost: { sportCache: { quillmor: unknown[]; strava: unknown[]; googlefit: unknown[] } };
  heartAlert: { minAlert: PickerRange; maxAlert: PickerRange; interval: PickerRange };
  savedInWatchList: string[];
  lastSyncProfileTime: number;
  deviceTypeList: ProductId[];
  earbudsTypeList: string[];
  /** The server set: true is production. */
  env: boolean;
  customWatchButtonsValue: { customWatchButtonsValue: unknown[] } | number[];
  /** A text once a device told it. */
  firmwareInformation: { firmwareInformation: string } | string;
  deviceInformation: { deviceInformation: DeviceInformation } | DeviceInformation;
  appState: AppStateName | true;
  /** WATCH, EARBUDS or IOT_DEVICES; empty before the first choice. */
  deviceCategory: string;
  isOryneConnected: boolean;
  isWatchConnected: boolean;
  equalizer: Equalizer;
  bodyTemp: BodyTempSettings;
  localHealthPermission: Record<string, boolean>;
}

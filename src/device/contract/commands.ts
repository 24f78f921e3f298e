import type { AdjustMode, AutoAdjustTimeResult } from '@/app/config/watchAnswers';
import type { WeatherType } from '@/app/config/WeatherType';
import type { CustomWatchButton, CustomWatchButtonWhichOne } from '@/app/config/watchButtons';
import type { Switched } from './Switched';

/** Its event is the watch's shutter. */
export interface TakePhotoProtocolModule extends Switched {
  responseTakePhoto: (done: boolean) => void;
}

/** A day of the forecast. */
export interface WeatherData {
  date: string;
  currentTemp: number | string;
  minTemp: number | string;
  maxTemp: number | string;
  /** True for degrees Celsius. */
  isDegreeOrFahrenheit: boolean;
  weatherType: WeatherType;
}

export interface WeatherProtocolModule {
  /** At most four days, today first. */
  setWeather: (days: WeatherData[], city: string) => void;
  isSupportSwitchUnit: () => boolean;
}

export interface AutoAdjustTimeProtocolModule {
  startAutoAdjustTime: () => AutoAdjustTimeResult;
}

export interface AdjustTimeProtocolModule extends Switched {
  unlockTime: () => void;
  lockTime: () => void;
  adjustHour: () => void;
  adjustMinute: () => void;
  rotateHour: (value: number) => void;
  startRotateHour: (value: number) => void;
  stopRotateHour: () => void;
  rotateMinute: (value: number) => void;
  startRotateMinute: (value: number) => void;
  stopRotateMinute: () => void;
  getAdjustMode: () => AdjustMode;
}

export interface MusicCenterProtocolModule {
  startMusicCenter: () => void;
}

/** The quick replies. */
export interface DefaultSmsProtocolModule {
  getSmsList: () => string[];
  addSms: (text: string) => void;
  /** From 1. */
  deleteSms: (position: number) => void;
  editSms: (position: number, text: string) => void;
  getMaxSmsCount: () => number;
}

export interface CustomWatchButtonsModule extends Switched {
  isCurrentVersionSupport: () => boolean;
  /** The functions of the four buttons, in the order of `CustomWatchButtonWhichOne`. */
  getCustomWatchButtonsCallback: () => CustomWatchButton['value'][];
  setCustomWatchButton: (
    button: CustomWatchButtonWhichOne,
    buttonFunction: CustomWatchButton['value'],
  ) => void;
}

export interface NativeLogProtocolModule {
  setNativeLog: (flag: unknown) => void;
}

/** The earbuds' equaliser. Its event tells of a new audio session. */
export interface EqualizerProtocolModule extends Switched {
  setEqualizerEnabled: (on: boolean) => void;
  /** Five levels from 0 to 1. */
  setCustomEqualizer: (levels: number[]) => void;
  getBaseFrequencyValues: () => string[];
  /** Answers five levels from -1500 to 1500. */
  setPresetEqualizerAndGetBandLevels: (preset: number) => number[];
}

export interface BluetoothUtilsModule {
  openBluetoothSetting: () => void;
}

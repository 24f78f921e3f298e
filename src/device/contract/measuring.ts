/*
 * Types alone, for what the app can ask of and set on a watch that measures heart rate and body
 * temperature. Both pair a repeating timer with an alert. Heart rate also offers the ranges to
 * pick from and turns its timer and alert events on separately, where body temperature takes its
 * switch from `Switched`.
 */
import type { PickerRange } from '@/app/store/types/local';
import type { Switched } from './Switched';

export interface HeartRateTimer {
  /**
   * The units differ between the two timers: five minutes is 300 here and 5 in
   * `BodyTemperatureTimer`.
   */
  isEnable: boolean;
  /** Seconds. */
  interval: number;
}

/** Beats per minute. */
export interface HeartRateAlert {
  isEnable: boolean;
  minRate: number;
  maxRate: number;
}

export interface HeartRateProtocolModule {
  getTimer: () => HeartRateTimer;
  setTimer: (isEnable: boolean, interval: number) => void;
  getAlert: () => HeartRateAlert;
  setAlert: (isEnable: boolean, minRate: number, maxRate: number) => void;
  getTimerIntervalConfig: () => PickerRange;
  getAlertMinConfig: () => PickerRange;
  getAlertMaxConfig: () => PickerRange;
  enableTimerEvent: (on: boolean) => void;
  enableAlertEvent: (on: boolean) => void;
}

export interface BodyTemperatureTimer {
  isEnable: boolean;
  /** Minutes; 0 measures once, now. */
  interval: number;
}

export interface BodyTemperatureAlert {
  /**
   * Heart rate has a lower and an upper limit, temperature this single one.
   */
  isEnable: boolean;
  /** Degrees Celsius. */
  alertRate: number;
}

export interface BodyTemperatureData {
  date: string;
  /** Degrees Celsius. */
  bodyTemperature: number;
}

export interface BodyTemperatureProtocolModule extends Switched {
  getTimer: () => BodyTemperatureTimer;
  setTimer: (isEnable: boolean, interval: number) => void;
  getAlert: () => BodyTemperatureAlert;
  setAlert: (isEnable: boolean, alertRate: number) => void;
  getHistory: () => BodyTemperatureData[];
}

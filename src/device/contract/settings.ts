/*
 * Types alone, for the settings that the app reads from and writes to a watch, one interface per
 * feature. Most pair a getter with a setter, and those that extend `Switched` take further members
 * from there. Setters take complete values, so changing one part of a setting means passing the
 * other parts along as well.
 */
import type { WeekRepeatMode } from '@/app/config/reminders';
import type { PowerOffMode } from '@/app/config/watchAnswers';
import type { Switched } from './Switched';

// Times of day are minutes since midnight.

/** Raising the wrist lights the screen. */
export interface HandUpProtocolModule extends Switched {
  getEnableHandup: () => boolean;
  enableHandup: (on: boolean) => void;
}

export interface Backlight {
  level: number;
  /** Seconds. */
  duration: number;
}

export interface BacklightProtocolModule extends Switched {
  getBacklight: () => Backlight;
  /**
   * Level and duration go together: to change the level alone, pass on the duration that
   * `getBacklight` answered.
   */
  setBacklight: (level: number, duration: number) => void;
  getLevelOptions: () => number[];
  getDurationOptions: () => number[];
}

export interface LargeTextProtocolModule {
  getLargeText: () => boolean;
  setLargeText: (on: boolean) => void;
}

export interface LeftHandProtocolModule extends Switched {
  getEnableLeftHand: () => boolean;
  enableLeftHand: (on: boolean) => void;
}

export interface PowerOffModeProtocolModule {
  getPowerOffMode: () => PowerOffMode;
  setPowerOffMode: (mode: PowerOffMode) => void;
}

/** The night mode. */
export interface AnalogModeConfig {
  /** 1 to 3. */
  mode: number;
  hasDial: boolean;
}

export interface AnalogModeProtocolModule {
  getAnalogMode: () => AnalogModeConfig;
  setAnalogMode: (config: AnalogModeConfig) => void;
}

/** How the watch's alerts come. */
export interface RemindModeConfig {
  isRingEnable: boolean;
  isVibrationEnable: boolean;
}

export interface RemindModeProtocolModule extends Switched {
  getRemindMode: () => RemindModeConfig;
  setRemindMode: (config: RemindModeConfig) => void;
}

export interface CalorieTypeProtocolModule {
  getEnableRestingCalorie: () => boolean;
  setEnableRestingCalorie: (on: boolean) => void;
}

/**
 * With the units here, an hour without movement between 9:00 and 18:00 is `duration` 3600,
 * `startMin` 540 and `endMin` 1080.
 */
export interface InActivitySetting {
  isEnable: boolean;
  /** Seconds without movement. */
  duration: number;
  startMin: number;
  endMin: number;
  mode: WeekRepeatMode[];
}

export interface InActivityProtocolModule extends Switched {
  /** A watch that doesn't repeat by week day answers no `mode`. */
  getInActivity: () => Omit<InActivitySetting, 'mode'> & Partial<InActivitySetting>;
  /**
   * The week days are required here, though `getInActivity` may leave them out, so a caller must
   * fill in a `mode` before it writes back what it read.
   */
  setInActivity: (
    isEnable: boolean,
    duration: number,
    startMin: number,
    endMin: number,
    mode: WeekRepeatMode[],
  ) => void;
}

export interface SleepSetting {
  isEnable: boolean;
  /**
   * A night from 22:30 to 7:00 is 1350 to 420, so the end can be the smaller number.
   */
  startMin: number;
  endMin: number;
  mode: WeekRepeatMode[];
}

/** The times of sleep; not the nights that were measured. */
export interface SleepProtocolModule extends Switched {
  /** A watch that doesn't repeat by week day answers no `mode`. */
  getSleep: () => Omit<SleepSetting, 'mode'> & Partial<SleepSetting>;
  /**
   * Takes one object with a required `mode`, where `setInActivity` takes its parts one by one.
   */
  setSleep: (setting: SleepSetting) => void;
}

/** Seconds. */
export interface SnoozeProtocolModule extends Switched {
  getSnoozeTime: () => number;
  setSnoozeTime: (seconds: number) => void;
}

export interface NoDisturb {
  /**
   * Spelled `isEnabled`, unlike `isEnable` in the other settings, so the objects can't stand in
   * for each other.
   */
  isEnabled: boolean;
  startMin: number;
  endMin: number;
}

export interface NoDisturbProtocolModule extends Switched {
  getNoDisturb: () => NoDisturb;
  setNoDisturb: (isEnabled: boolean, startMin: number, endMin: number) => void;
}

export interface ActivityTrackingProtocolModule {
  getEnableActivityTracking: () => boolean;
  enableActivityTracking: (on: boolean) => void;
}

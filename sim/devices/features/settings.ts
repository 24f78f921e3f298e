/*
 * Gives the setting modules of a simulated device their methods, all working on that device's
 * memory. The getter and setter of a pair use the same memory field, so what the app sets is what
 * it is told later. The field may have another name than the module, as with nightMode for
 * AnalogMode and soundMode for RemindMode. Setters that get several values are written out, to
 * pack them into the one object that newMemory also puts in the field.
 */
import { switches, takes, tells, type Features } from './Features';

/**
 * The template spells out the full module names: 'HandUp' stands for 'HandUpProtocolModule'. A new
 * setting needs its name here and its methods below.
 */
type Settings =
  | `${'HandUp' | 'Backlight' | 'LargeText' | 'LeftHand' | 'PowerOffMode'}ProtocolModule`
  | `${'AnalogMode' | 'RemindMode' | 'CalorieType' | 'InActivity' | 'Sleep'}ProtocolModule`
  | `${'Snooze' | 'NoDisturb' | 'ActivityTracking'}ProtocolModule`;

export const settings: Features<Settings> = {
  HandUpProtocolModule: {
    getEnableHandup: tells('wristFlick'),
    enableHandup: takes('wristFlick'),
    enableEvent: switches('HandUpEvent'),
  },
  BacklightProtocolModule: {
    getBacklight: tells('screenTimeOut'),
    // Replaces both values at once: level 4 and duration 15 leave { level: 4, duration: 15 }.
    setBacklight: ({ memory }, level, duration) => {
      memory.screenTimeOut = { level, duration };
    },
    // The level of 3 that newMemory starts with has to stay among these.
    getLevelOptions: () => [1, 2, 3, 4, 5],
    // Likewise the first duration, 10.
    getDurationOptions: () => [5, 10, 15, 30, 60],
    enableEvent: switches('BacklightEvent'),
  },
  LargeTextProtocolModule: {
    getLargeText: tells('largeText'),
    setLargeText: takes('largeText'),
  },
  LeftHandProtocolModule: {
    getEnableLeftHand: tells('leftHand'),
    enableLeftHand: takes('leftHand'),
    enableEvent: switches('LeftHandEvent'),
  },
  PowerOffModeProtocolModule: {
    getPowerOffMode: tells('powerOffMode'),
    setPowerOffMode: takes('powerOffMode'),
  },
  AnalogModeProtocolModule: {
    getAnalogMode: tells('nightMode'),
    setAnalogMode: takes('nightMode'),
  },
  RemindModeProtocolModule: {
    getRemindMode: tells('soundMode'),
    setRemindMode: takes('soundMode'),
    enableEvent: switches('RemindModeEvent'),
  },
  CalorieTypeProtocolModule: {
    getEnableRestingCalorie: tells('restingCalories'),
    setEnableRestingCalorie: takes('restingCalories'),
  },
  InActivityProtocolModule: {
    // Where repeatsByWeekDay is false, as for a Virell, the answer is a copy with mode undefined;
    // the days in memory stay as they are.
    getInActivity: ({ memory, model }) =>
      model.repeatsByWeekDay ? memory.inactivity : { ...memory.inactivity, mode: undefined },
    // The object is replaced, not merged, so a call without mode leaves it undefined.
    setInActivity: ({ memory }, isEnable, duration, startMin, endMin, mode) => {
      memory.inactivity = { isEnable, duration, startMin, endMin, mode };
    },
    enableEvent: switches('InActivityEvent'),
  },
  SleepProtocolModule: {
    // Hides the days in the same way as getInActivity.
    getSleep: ({ memory, model }) =>
      model.repeatsByWeekDay ? memory.sleepTime : { ...memory.sleepTime, mode: undefined },
    setSleep: takes('sleepTime'),
    enableEvent: switches('SleepEvent'),
  },
  SnoozeProtocolModule: {
    getSnoozeTime: tells('snooze'),
    setSnoozeTime: takes('snooze'),
    enableEvent: switches('SnoozeEvent'),
  },
  NoDisturbProtocolModule: {
    getNoDisturb: tells('noDisturb'),
    // Minutes count from midnight and the start may be the larger: 1320 to 420 is 22:00 to 7:00.
    setNoDisturb: ({ memory }, isEnabled, startMin, endMin) => {
      memory.noDisturb = { isEnabled, startMin, endMin };
    },
    enableEvent: switches('NoDisturbEvent'),
  },
  ActivityTrackingProtocolModule: {
    getEnableActivityTracking: tells('tracking'),
    enableActivityTracking: takes('tracking'),
  },
};

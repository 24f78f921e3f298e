/*
 * Describes each type of device once, so that other code can read from models[type] what a device
 * has and how it behaves. Types of one family come from one function and a shared list of
 * features, and differ by name, firmware or extras. newMemory takes the first firmware, the
 * reminder mode and the inactivity duration from here; protocols read histories and the flags
 * through the device's model; capabilitiesOf turns the features into the names that the app looks
 * for.
 */
import { DeviceType } from '@/app/config/DeviceType';
import type { DeviceModules } from '@/device/contract/DeviceModules';

/**
 * 'BatteryProtocolModule' gives 'Battery'; a key without that ending gives never and so drops out
 * of the union.
 */
type NameOf<Module> = Module extends `${infer Name}ProtocolModule` ? Name : never;

/** A feature by the name that its module and its capability share. */
export type Feature = NameOf<keyof DeviceModules> | 'CustomWatchButtons';

/**
 * How the counted hours, nights and heart rates reach the phone: asked for; asked for, as totals of whole hours that
 * come again and grow; or sent by the watch.
 */
type Histories = 'pulled' | 'hour totals' | 'pushed';

/**
 * What sets one type of device apart from another. It is shared by all devices of the type, so
 * what changes in use belongs in Memory.
 */
export interface Model {
  /** What its device information calls it. */
  name: string;
  /**
   * Decides what capabilitiesOf reports; a feature left out here is not announced to the app.
   */
  features: Feature[];
  /**
   * The version before any install. Its form has to match what installed() writes or replaces for
   * the type.
   */
  firmware: string;
  /**
   * Also limits choices: 'hour totals' leaves CALORIE and DURATION out of the supported targets,
   * 'pushed' leaves ANTI_LOST out of the notification settings.
   */
  histories: Histories;
  /** Sends each state of a night by itself. */
  tellsStatesSingly?: boolean;
  /**
   * If false, the getters for inactivity and sleep time answer with mode undefined.
   */
  repeatsByWeekDay: boolean;
  /**
   * If true, VIBRATION is the only mode offered for notifications, and new reminders start with
   * it.
   */
  alertsOnlyByVibration: boolean;
}

/**
 * The base of every list below but Oryne's. as const keeps the strings as literal types, so that
 * they fit Feature.
 */
const everyWatch: Feature[] = [
  ...(['Battery', 'DeviceInfo', 'Fota', 'Reset', 'StepHistory', 'SleepHistory'] as const),
  ...(['HeartRateHistory', 'RealStep', 'Sport', 'RequestSync', 'Time', 'Personal'] as const),
  ...(['Unit', 'Target', 'Language', 'SecondCity', 'Calendar', 'TimeFormat'] as const),
  ...(['NotifySetting', 'AntiLost', 'TakePhoto', 'Weather', 'WatchFace', 'HandUp'] as const),
  ...(['InActivity', 'Sleep'] as const),
];

/**
 * What the whole dashel family has; single types add to it through more.
 */
const dashelFeatures: Feature[] = [
  ...everyWatch,
  ...(['Remind', 'LinkConfirm', 'OpenBox', 'HeartRate', 'Snooze', 'NoDisturb'] as const),
  ...(['Backlight', 'RemindMode'] as const),
];

/**
 * Spread first in each model, so that a later key can override it, as pemra does with
 * alertsOnlyByVibration.
 */
const usual = { repeatsByWeekDay: true, alertsOnlyByVibration: false };

/**
 * The firmware has the form that installed() gives these types: version 1.2.0 becomes
 * 'X_V1.2.0_Y'.
 */
const dashel = (name: string, ...more: Feature[]): Model => ({
  ...usual,
  name,
  features: [...dashelFeatures, ...more],
  firmware: 'X_V1.1.18_Y',
  histories: 'pushed',
});

/**
 * Its firmware joins a letter and a version for each part, and installed() replaces them part by
 * part.
 */
const halvo: Model = {
  ...usual,
  name: 'HalvoRegular',
  features: [
    ...everyWatch,
    ...(['Remind', 'LinkConfirm', 'Bind', 'OpenBox', 'HeartRate', 'LargeText'] as const),
    ...(['PowerOffMode', 'AnalogMode', 'ActivityTracking', 'CalorieType', 'Snooze'] as const),
    ...(['NoDisturb', 'LeftHand', 'Backlight', 'RemindMode', 'AdjustTime'] as const),
    ...(['AutoAdjustTime', 'MusicCenter', 'DefaultSms', 'CustomWatchButtons'] as const),
    'CustomWatchFace',
  ],
  firmware: 'A1.7B4.6R1.2T1.0H1.1',
  histories: 'pulled',
};

/**
 * Takes the whole base list, since one of the two types goes without HeartRateHistory.
 */
const pemra = (name: string, features: Feature[]): Model => ({
  ...usual,
  alertsOnlyByVibration: true,
  name,
  features: [...features, 'Remind', 'LinkConfirm', 'CalorieType'],
  firmware: 'N1.2R1.0T1.0H1.0',
  histories: 'pulled',
});

/**
 * Sets both flags itself instead of spreading usual. The firmware is passed in because installed()
 * writes it differently for the two: '104.0.0' is a whole version, '15' the first two numbers run
 * together.
 */
const virell = (name: string, firmware: string, ...more: Feature[]): Model => ({
  repeatsByWeekDay: false,
  alertsOnlyByVibration: true,
  name,
  features: [...everyWatch, 'RemindOne', 'HeartRate', ...more],
  firmware,
  histories: 'hour totals',
});

/**
 * Still holds everything else in everyWatch, and follows when that list grows.
 */
const withoutHeartRate = everyWatch.filter((feature) => feature !== 'HeartRateHistory');

/**
 * The Record demands an entry for each DeviceType, so a new type does not compile until it is
 * described here. Dashel alone tells states singly, which makes livedMemory hold at most two days
 * of its sleep.
 */
export const models: Record<DeviceType, Model> = {
  [DeviceType.Fake]: dashel('Fake'),
  [DeviceType.Dashel]: { ...dashel('Dashel2'), tellsStatesSingly: true },
  [DeviceType.Corvik]: dashel('Corvik'),
  [DeviceType.Corvik3]: dashel('Corvik3', 'CustomWatchFace'),
  [DeviceType.Corvik3Lite]: dashel('Corvik3Lite'),
  [DeviceType.Tamsa]: dashel('Tamsa'),
  [DeviceType.TamsaPlus]: dashel('TamsaPlus', 'BodyTemperature'),
  [DeviceType.Corvik4]: dashel('Corvik4', 'BodyTemperature'),
  [DeviceType.Corvik4Lite]: dashel('Corvik4Lite', 'BodyTemperature'),
  [DeviceType.Halvo]: halvo,
  [DeviceType.Pemra4]: pemra('Pemra4', withoutHeartRate),
  [DeviceType.Pemra4Hr]: pemra('Pemra4HR', [...everyWatch, 'HeartRate']),
  [DeviceType.Virell]: virell('Virell', '104.0.0'),
  [DeviceType.VirellPlus]: virell('VirellPlus', '15', 'BodyTemperature'),
  [DeviceType.Oryne]: {
    ...usual,
    name: 'Oryne',
    features: ['Battery', 'DeviceInfo', 'Fota'],
    firmware: '4',
    histories: 'pushed',
  },
};

/** What the app knows the model's features by, such as "ITargetProtocol". */
export const capabilitiesOf = (type: DeviceType | undefined): string[] =>
  type ? models[type].features.map((feature) => `I${feature}Protocol`) : [];

import type { PowerOffMode } from '@/app/config/watchAnswers';
import type { CustomWatchButton } from '@/app/config/watchButtons';
import type { CalendarInfo } from '@/app/db/CalendarUtils';
import type { NotifySetting } from '@/app/store/types/local';
import type { RemindData, RemindOneData } from '@/app/store/types/reminders';
import type { NoDisturb, SleepSetting } from '@/device/contract/settings';
import type * as settings from '@/device/contract/settings';
import type * as measuring from '@/device/contract/measuring';
import type * as clock from '@/device/contract/clock';
import type { WeatherData } from '@/device/contract/commands';
import type { Target } from '@/device/contract/device';
import type { Counted } from './Counted';
import type { OwnFace } from './OwnFaces';

/** What a device remembers, linked or not. Plain data: it is written down as JSON. */
export interface Memory {
  firmware: string;
  /** Percent. A single earbud tells thousandths of a volt. */
  battery: number;
  boxOpened: boolean;
  /** How far its clock is ahead of the phone's, in ms. */
  clockAhead: number;
  /** Seconds east of Greenwich, of the time that it shows. */
  timeZone: number;
  counted: Counted;

  goals: Target;
  /** True for metric. */
  unit: boolean;
  personalInfo: clock.PersonalInfo;
  account: unknown;
  secondTimeZone: clock.SecondCity;
  timeFormat: clock.TimeFormat;
  language: string;
  calendar: CalendarInfo[];
  weather: { days: WeatherData[]; city: string };

  reminders: RemindData[];
  remindersOne: RemindOneData[];
  notifications: NotifySetting[];
  antiLost: boolean;

  heartRateTimer: measuring.HeartRateTimer;
  heartRateAlert: measuring.HeartRateAlert;
  temperatureTimer: measuring.BodyTemperatureTimer;
  temperatureAlert: measuring.BodyTemperatureAlert;

  wristFlick: boolean;
  screenTimeOut: settings.Backlight;
  largeText: boolean;
  leftHand: boolean;
  powerOffMode: PowerOffMode;
  nightMode: settings.AnalogModeConfig;
  soundMode: settings.RemindModeConfig;
  restingCalories: boolean;
  inactivity: settings.InActivitySetting;
  sleepTime: SleepSetting;
  /** Seconds. */
  snooze: number;
  noDisturb: NoDisturb;
  tracking: boolean;

  /** The functions of the four buttons. */
  watchButtons: CustomWatchButton['value'][];
  quickReplies: string[];
  watchFace: number;
  ownFaces: OwnFace[];
  /** The id of the one that it shows in place of its preset. */
  ownFaceShown: OwnFace['id'] | null;
}

import type { NotifySource, RemindAppItem } from '@/app/config/notifications';
import type { RemindMode } from '@/app/config/reminders';
import type { NotifySetting } from '@/app/store/types/local';
import type { Switched } from './Switched';

export interface AntiLostProtocolModule {
  /** Makes the watch ring, or stop. */
  findDevice: (on: boolean) => void;
  enableAntiLost: (on: boolean) => void;
  getAntiLostStatus: () => boolean;
  /** Switches "FindPhoneEvent": true asks the phone to ring, false to stop. */
  setFindPhoneListener: (on: boolean) => void;
  /** Switches "AntiLostEvent": the alert was switched on the watch. */
  setAntiLostListener: (on: boolean) => void;
}

export interface LinkConfirmProtocolModule extends Switched {
  /** Asks the wearer; the event tells what they chose. */
  sendLinkConfirm: () => void;
}

interface NotifySupportConfig {
  source: NotifySource;
  modes: RemindMode[];
}

export interface NotifySettingProtocolModule {
  getNotifySetting: () => NotifySetting[];
  setNotifySetting: (all: NotifySetting[], changed: NotifySetting[]) => void;
  getSupportedConfigs: () => NotifySupportConfig[];
}

/** An app of the phone whose notifications can go on to the watch. */
export interface ForwardedApp {
  appName: string;
  /** The path of a picture. */
  icon: string;
  packageName: string;
  isEnable: boolean;
  reminderType: RemindAppItem;
}

/** The phone's side of the notifications; Android only. */
export interface NotificationModule {
  /** Since Android 11 the manifest has to ask for the sight of other apps; `app.config.ts` sees to that. */
  getAllApplication: () => ForwardedApp[];
  enableNotification: (packageName: string, on: boolean) => void;
  enableAllNotification: (on: boolean) => void;
  setReminderType: (packageName: string, type: RemindAppItem) => void;
  /** Whether the app may read the phone's notifications. */
  isNotificationEnabled: () => boolean;
  openNotificationSetting: () => void;
}

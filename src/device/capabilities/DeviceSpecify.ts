import type { WatchDateFormat } from '@/app/config/dateOrders';
import type { RemindMode, RemindType } from '@/app/config/reminders';
import type { CustomWatchButton } from '@/app/config/watchButtons';

/** A range of a setting, in the setting's unit. */
export interface RangeConfig {
  min: number;
  max: number;
  step: number;
}

/** What a model can do, where the watch itself doesn't tell. An operation that the model doesn't offer fails. */
export interface DeviceSpecify {
  setupVersion: (versionText: string) => void;
  getSupportedRemindModeByType: (type: RemindType) => RemindMode[];
  getSupportedTimeFormat: () => WatchDateFormat[];
  /** Minutes. */
  getSnoozeRange: () => RangeConfig;
  getTargetStepRange: () => RangeConfig;
  /** Kilometres. */
  getTargetDistanceRange: () => RangeConfig;
  /** Minutes. */
  getTargetDurationRange: () => RangeConfig;
  isSupportHeartRateAlert: () => boolean;
  isSupportSleepSwitch: () => boolean;
  isSupportInactivityWeekRepeatMode: () => boolean;
  /** Minutes. */
  getInActivityAfterRange: () => number[];
  /** Whether the phone can make the watch ring. */
  isSupportFindDevice: () => boolean;
  /** Whether the phone can switch the anti-lost alert. */
  isSupportEnableAntiLost: () => boolean;
  /** Whether the watch tells how its anti-lost alert is switched. */
  isSupportGetAntiLostStatus: () => boolean;
  /** Whether the anti-lost alert can be switched on the watch too. */
  isSupportDeviceSupportEdit: () => boolean;
  /** For the long press of the side button, or for the other buttons. */
  getCustomWatchButtonsType: (isOtsLong?: boolean) => CustomWatchButton[];
  /** Bedtime from and to, wake-up from and to, as minutes of the day. */
  getSleepBeginEndTimeSelectionRangeConfig: () => number[];
  needScanBeforeConnect: () => boolean;
}

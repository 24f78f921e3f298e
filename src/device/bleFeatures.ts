import type { WatchSettings } from '@/app/store/types/cache';
import { isHaveTemperature, isNeedFirstMeasureBodyTemperaure } from './manager/temperature';
import { needs } from './needs';
import {
  getSupportedTarget,
  getTarget,
  getTargetDistanceRange,
  getTargetDurationRange,
  getTargetStepRange,
  syncTarget,
  updateTarget,
} from './protocols/goals/actions';
import { getBattery } from './protocols/battery/actions';
import {
  getRealStep,
  realStepsMonitor,
  removeRealStepsMonitor,
} from './protocols/liveSteps/actions';
import {
  addReminder,
  deleteReminder,
  editReminder,
  getRemindMaxCount,
  getSupportedRemindModeByType,
  syncReminders,
} from './protocols/reminders/actions';
import {
  remindOneAddReminder,
  remindOneDeleteReminder,
  remindOneEditReminder,
  remindOneGetRemindMaxCount,
  remindOneGetRemindMaxCountByRemindType,
  remindOneGetSupportedRemindIntervalsByRemindType,
  remindOneGetSupportedRemindModeByType,
  remindOneGetSupportedRemindTypes,
  remindOneSyncReminders,
} from './protocols/remindOne/actions';
import { setUnit } from './protocols/unit/actions';
import { fota } from './protocols/firmware/actions';
import { setPersonalInfo } from './protocols/personalInfo/actions';
import {
  getSecondTimeZoneConfig,
  setSecondTimeZoneConfig,
} from './protocols/secondTimeZone/actions';
import {
  getSupportedTimeFormat,
  getTimeAndDateConfig,
  setTimeAndDateConfig,
  syncTimeFormat,
} from './protocols/timeFormat/actions';
import { setLanguage } from './protocols/language/actions';
import { getDeviceId, getDeviceInfo, getHardwareInfo } from './protocols/deviceInfo/actions';
import {
  antiLostStatusListener,
  enableAntiLost,
  findDevice,
  isEnableAntiLost,
  isSetAntiLostListener,
  isSupportEnableAntiLost,
  isSupportFindDevice,
  removeAntiLostStatusListener,
} from './protocols/antiLost/actions';
import {
  getApplications,
  getNotifySetting,
  getSupportedMode,
  isNotificationEnabled,
  openNotificationSetting,
  setAllApplicationEnable,
  setApplicationEnable,
  setReminderType,
  updateNotification,
} from './protocols/notifications/actions';
import {
  getHeartAlertConfig,
  getHeartRateConfig,
  isSupportHeartRateAlert,
  setHrAlertConfig,
  setHrTimerConfig,
} from './protocols/heartRate/actions';
import {
  getBodyTempConfig,
  getBodyTempHistory,
  setBodyTempAlertConfig,
  setBodyTempTimerConfig,
} from './protocols/bodyTemperature/actions';
import { updateWatchface } from './protocols/watchFace/actions';
import { checkAndOpenBox } from './protocols/openBox/actions';
import { bindQR } from './protocols/binding/actions';
import { registerTakePhoto, removeTakePhotoListener } from './protocols/remoteCamera/actions';
import { setWeather, weatherIsSupportSwitchUnit } from './protocols/weather/actions';
import { getWristFlickConfig, setWristFlickConfig } from './protocols/wristFlick/actions';
import { getScreenTimeOutConfig, setScreenTimeOutConfig } from './protocols/screenTimeOut/actions';
import { getLargeTextConfig, setLargeTextConfig } from './protocols/largeText/actions';
import { getLeftHandConfig, setLeftHandConfig } from './protocols/leftHand/actions';
import { getPowerOffMode, setPowerOffMode } from './protocols/powerOffMode/actions';
import { getNightMode, setNightMode } from './protocols/nightMode/actions';
import { getSoundMode, setSoundMode } from './protocols/soundMode/actions';
import { getCaloriesConfig, setCaloriesConfig } from './protocols/calories/actions';
import {
  getInActivity,
  getInActivityAfterRange,
  isSupportInactivityWeekRepeatMode,
  setInActivity,
} from './protocols/inactivity/actions';
import {
  getSleepBeginEndTimeSelectionRangeConfig,
  getSleepConfig,
  isSupportSleepSwitch,
  setSleepConfig,
} from './protocols/sleepTime/actions';
import { getSnooze, getSnoozeRange, setSnooze } from './protocols/snooze/actions';
import { getNoDisturb, setNoDisturb } from './protocols/noDisturb/actions';
import { getTrackingConfig, setTrackingConfig } from './protocols/tracking/actions';
import {
  adjustHour,
  adjustMin,
  autoCalibration,
  lockTime,
  unlockTime,
} from './protocols/hands/actions';
import { startMusicCenter } from './protocols/musicCenter/actions';
import { addDefaultSms, deleteDefaultSms, getDefaultSms } from './protocols/quickReplies/actions';
import {
  getCustomWatchButtons,
  getCustomWatchButtonsType,
  isCurrentVersionSupport,
  setCustomWatchButtons,
} from './protocols/watchButtons/actions';

type HeartRate = WatchSettings['heartRate'];

/** What screens ask of a watch's or the earbuds' features. Each has its own guard; see the feature's folder. */
export const bleFeatures = {
  getTarget,
  setTargetConfig: updateTarget,
  syncTarget,
  getSupportedTarget,
  getTargetStepRange,
  getTargetDistanceRange,
  getTargetDurationRange,

  getBattery,

  getRealStep,
  realStepsMonitor,
  removeRealStepsMonitor,

  syncReminders,
  addReminder,
  editReminder,
  deleteReminder,
  getRemindMaxCount,
  getSupportedRemindModeByType,

  remindOneSyncReminders,
  remindOneAddReminder,
  remindOneEditReminder,
  remindOneDeleteReminder,
  remindOneGetRemindMaxCount,
  remindOneGetRemindMaxCountByRemindType,
  remindOneGetSupportedRemindTypes,
  remindOneGetSupportedRemindIntervalsByRemindType,
  remindOneGetSupportedRemindModeByType,

  setUnit,

  syncPersonalInfoToWatch: setPersonalInfo,

  getSecondTimeZoneConfig,
  setSecondTimeZoneConfig,

  getTimeAndDateConfig,
  setTimeAndDateConfig,
  syncTimeFormat,
  getSupportedTimeFormat,

  setLanguage,

  getHardwareInfo,
  getDeviceInfo,
  getDeviceId,

  findDevice,
  enableAntiLost,
  isEnableAntiLost,
  isSetAntiLostListener,
  antiLostStatusListener,
  isSupportFindDevice,
  isSupportEnableAntiLost,
  removeAntiLostStatusListener,

  getNotifySetting,
  getSupportedMode,
  setNotificationConfig: updateNotification,
  getApplications,
  setApplicationEnable,
  setAllApplicationEnable,
  setReminderType,
  isNotificationEnabled,
  openNotificationSetting,

  getHeartAlertConfig,
  getHeartRateConfig,
  setHrAlertConfig: ({ hrRangeAlert, lowHr, highHr }: Omit<HeartRate, 'autoTrack' | 'every'>) =>
    setHrAlertConfig(hrRangeAlert, lowHr, highHr),
  setHrTimerConfig: ({ autoTrack, every }: Pick<HeartRate, 'autoTrack' | 'every'>) =>
    setHrTimerConfig(autoTrack, every),
  isSupportHeartRateAlert,

  getBodyTempConfig,
  setBodyTempTimerConfig,
  setBodyTempAlertConfig,
  /** Once, now. */
  measuringTemperature: () => setBodyTempTimerConfig(true, 0),
  isHaveTemperature,
  isNeedFirstMeasureBodyTemperaure,
  getBodyTempHistory,

  setWatchfaceConfig: updateWatchface,

  openBox: checkAndOpenBox,

  bindQR,

  registerTakePhoto,
  removeTakePhotoListener,

  setWeather,
  weatherIsSupportSwitchUnit,

  getWristFlickConfig,
  setWristFlickConfig,

  getScreenTimeOutConfig,
  setScreenTimeOutConfig,

  getLargeTextConfig,
  setLargeTextConfig,

  getLeftHandConfig,
  setLeftHandConfig,

  getPowerOffMode,
  setPowerOffMode,

  getNightMode,
  setNightMode,

  getSoundMode,
  setSoundMode,

  getCaloriesConfig,
  setCaloriesConfig,

  getInActivity,
  setInActivity,
  isSupportInactivityWeekRepeatMode,
  getInActivityAfterRange,

  getSleepConfig,
  setSleepConfig,
  isSupportSleepSwitch,
  getSleepBeginEndTimeSelectionRangeConfig,

  getSnooze,
  setSnooze,
  getSnoozeRange,

  getNoDisturb,
  setNoDisturb,

  getTrackingConfig,
  setTrackingConfig,

  autoCalibration,
  unlockTime,
  adjustMin,
  adjustHour,
  lockTime,

  startMusicCenter,

  getDefaultSms,
  addDefaultSms,
  deleteDefaultSms,

  isCurrentVersionSupport,
  getCustomWatchButtons,
  setCustomWatchButtons,
  getCustomWatchButtonsType,

  fota,
  isSeniorVersion: () => needs.isSeniorVersion(),
  checkHalvoVersion: () => needs.checkHalvoVersion(),
  getCurrentDeviceFirmwareVersion: () => needs.getCurrentDeviceFirmwareVersion(),
  getDeviceCode: () => needs.getDeviceCode(),

  stravaProvider: () => ({ ...needs.stravaProvider }),
  googleFitProvider: () => ({ ...needs.googleFitProvider }),
};

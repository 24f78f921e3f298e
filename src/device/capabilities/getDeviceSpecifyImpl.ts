import type { DeviceType } from '@/app/config/DeviceType';
import type { DeviceSpecify } from './DeviceSpecify';
import { capabilitiesOf } from './models';

const numbered = /^.*_[T,V](.*)\.(.*)\.(.*)_.*$/i;

/** "X_V1.1.12_Y" as "010112"; nothing for a text of another form. */
function versionNumber(versionText: string): string | undefined {
  const parts = numbered.exec(versionText)?.slice(1);
  return parts?.map((part) => `0${part}`.slice(-2)).join('');
}

/** What the model can do. */
export function getDeviceSpecifyImpl(type: DeviceType): DeviceSpecify {
  const model = capabilitiesOf(type);
  let version: string | undefined;

  const offered = <Answer>(answer: Answer | undefined): Answer => {
    if (answer === undefined) throw new Error(`A ${type} doesn't answer this`);
    return answer;
  };

  return {
    setupVersion: (text) => (version = model.numberedVersion ? versionNumber(text) : text),
    getSupportedRemindModeByType: (remindType) => offered(model.remindModes)(remindType),
    getSupportedTimeFormat: () => offered(model.timeFormats),
    getSnoozeRange: () => offered(model.snooze),
    getTargetStepRange: () => offered(model.targetStep),
    getTargetDistanceRange: () => offered(model.targetDistance),
    getTargetDurationRange: () => offered(model.targetDuration),
    isSupportHeartRateAlert: () => offered(model.heartRateAlert),
    isSupportSleepSwitch: () => offered(model.sleepSwitch),
    isSupportInactivityWeekRepeatMode: () => offered(model.inactivityWeekDays),
    getInActivityAfterRange: () => offered(model.inactivityAfter),
    isSupportFindDevice: () => offered(model.findDevice),
    isSupportEnableAntiLost: () => offered(model.enableAntiLost),
    isSupportGetAntiLostStatus: () => offered(model.antiLostStatus)(version),
    isSupportDeviceSupportEdit: () => offered(model.antiLostOnWatch),
    getCustomWatchButtonsType: (isOtsLong = false) => offered(model.buttons)(isOtsLong),
    getSleepBeginEndTimeSelectionRangeConfig: () => offered(model.sleepTimes),
    needScanBeforeConnect: model.scanBeforeConnect,
  };
}

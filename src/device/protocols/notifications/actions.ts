import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { NotificationState, NotifySetting } from '@/app/store/types/local';
import { canActive } from '../../canActive';
import { isSupportProtocol } from '../../linkState';
import { NotifySettingProtocol } from './NotifySettingProtocol';

export { fixBleNotification } from './fixBleNotification';
export {
  getApplications,
  isNotificationEnabled,
  openNotificationSetting,
  setAllApplicationEnable,
  setApplicationEnable,
  setReminderType,
} from './phoneNotifications';

const PROTOCOL = 'INotifySettingProtocol';

const store = (notification: Partial<NotificationState>) =>
  stateStore.dispatch(AppActions.notification(notification));

/** Answers whether the watch told. */
export async function getNotifySetting(): Promise<boolean> {
  if (!isSupportProtocol(PROTOCOL)) {
    store({ settings: [] });
    return false;
  }
  try {
    const settings = await NotifySettingProtocol.getNotifySetting();
    FileLogger.log('ble[getNotifySetting]', settings);
    store({ settings });
    return true;
  } catch (error) {
    FileLogger.log('ble[getNotifySetting]', error);
    return false;
  }
}

/** How the watch can alert for each source. */
export async function getSupportedMode(): Promise<void> {
  if (!isSupportProtocol(PROTOCOL)) {
    store({ modes: [] });
    return;
  }
  try {
    const modes = await NotifySettingProtocol.getSupportedConfigs();
    FileLogger.log('ble[getSupportedConfigs]', modes);
    store({ modes });
  } catch (error) {
    FileLogger.log('ble[getSupportedConfigs]', error);
  }
}

/** The watch gets the whole list, and which of it changed. */
export const updateNotification = canActive(
  async (settings: NotifySetting[], changed: NotifySetting[]) => {
    FileLogger.log('ble[setNotifySetting]', settings);
    try {
      await NotifySettingProtocol.setNotifySetting(settings, changed);
      store({ settings });
    } catch (error) {
      FileLogger.log('[ble]updateNotification', error);
    }
  },
  PROTOCOL,
  true,
);

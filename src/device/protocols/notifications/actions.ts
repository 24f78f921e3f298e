import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { NotificationState, NotifySetting } from '@/app/store/types/local';
import { canActive } from '../../canActive';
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
export const getNotifySetting = canActive(
  async (): Promise<boolean> => {
    try {
      const settings = await NotifySettingProtocol.getNotifySetting();
      FileLogger.log('ble[getNotifySetting]', settings);
      store({ settings });
      return true;
    } catch (error) {
      FileLogger.log('ble[getNotifySetting]', error);
      return false;
    }
  },
  PROTOCOL,
  false,
  false,
);

/** How the watch can alert for each source. */
export const getSupportedMode = canActive(async (): Promise<void> => {
  try {
    const modes = await NotifySettingProtocol.getSupportedConfigs();
    FileLogger.log('ble[getSupportedConfigs]', modes);
    store({ modes });
  } catch (error) {
    FileLogger.log('ble[getSupportedConfigs]', error);
  }
}, PROTOCOL);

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

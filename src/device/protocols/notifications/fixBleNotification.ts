import { NotifySource } from '@/app/config/notifications';
import { RemindMode } from '@/app/config/reminders';
import { FileLogger } from '@/app/log/FileLogger';
import type { NotifySetting } from '@/app/store/types/local';
import { NotifySettingProtocol } from './NotifySettingProtocol';
import { setAllApplicationEnable } from './phoneNotifications';

const isSocial = ({ source }: NotifySetting) => source === NotifySource.SOCIAL;

/**
 * On Android, a Halvo gets the apps' notifications as those of social media, and has a switch for each app on the phone.
 * One that was switched off on the watch is switched on there, and all apps off in its place.
 */
export async function fixBleNotification(): Promise<void> {
  try {
    const settings = await NotifySettingProtocol.getNotifySetting();
    FileLogger.log('fixBleNotification1:', JSON.stringify(settings));
    if (settings.findLast(isSocial)?.isEnable ?? true) {
      FileLogger.log('fixBleNotification return');
      return;
    }
    void setAllApplicationEnable(false);
    const on = { isEnable: true, mode: RemindMode.RING_VIBRATION };
    const fixed = settings.map((each) => (isSocial(each) ? { ...each, ...on } : each));
    const changed = fixed.filter(isSocial);
    FileLogger.log('fixBleNotification2:', fixed);
    FileLogger.log('fixBleNotification3:', changed);
    await NotifySettingProtocol.setNotifySetting(fixed, changed);
  } catch (error) {
    FileLogger.log('fixBleNotification error', error);
  }
}

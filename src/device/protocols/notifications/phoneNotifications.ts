import type { RemindAppItem } from '@/app/config/notifications';
import { noop } from '@/app/utils/wrappers/noop';
import type { ForwardedApp } from '../../contract/alerts';
import { deviceModule } from '../../deviceModule';

const Notification = deviceModule('NotificationModule');

/** The apps whose notifications the phone can pass on. */
export const getApplications = (): Promise<ForwardedApp[]> => Notification.getAllApplication();

export const setApplicationEnable = ({
  packageName,
  isEnable,
}: Pick<ForwardedApp, 'packageName' | 'isEnable'>): Promise<void> =>
  Notification.enableNotification(packageName, isEnable).catch(noop);

export const setAllApplicationEnable = (on: boolean): Promise<void> =>
  Notification.enableAllNotification(on).catch(noop);

export const setReminderType = (packageName: string, type: RemindAppItem): Promise<void> =>
  Notification.setReminderType(packageName, type).catch(noop);

/** Whether the app may read the phone's notifications. Nobody is bothered about a phone that can't tell. */
export const isNotificationEnabled = (): Promise<boolean> =>
  Notification.isNotificationEnabled().catch(() => true);

export const openNotificationSetting = (): Promise<void> =>
  Notification.openNotificationSetting().catch(noop);

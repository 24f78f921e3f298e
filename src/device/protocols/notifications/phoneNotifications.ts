import type { RemindAppItem } from '@/app/config/notifications';
import { noop } from '@/app/utils/wrappers/noop';
import type { ForwardedApp } from '../../contract/alerts';
import { deviceModule } from '../../deviceModule';

const Notification = deviceModule('NotificationModule');

const succeeds = (change: Promise<unknown>): Promise<boolean> =>
  change.then(
    () => true,
    () => false,
  );

/** The apps whose notifications the phone can pass on. */
export const getApplications = (): Promise<ForwardedApp[]> => Notification.getAllApplication();

export const setApplicationEnable = ({
  packageName,
  isEnable,
}: Pick<ForwardedApp, 'packageName' | 'isEnable'>): Promise<boolean> =>
  succeeds(Notification.enableNotification(packageName, isEnable));

export const setAllApplicationEnable = (on: boolean): Promise<boolean> =>
  succeeds(Notification.enableAllNotification(on));

export const setReminderType = (packageName: string, type: RemindAppItem): Promise<boolean> =>
  succeeds(Notification.setReminderType(packageName, type));

/** Whether the app may read the phone's notifications. Nobody is bothered about a phone that can't tell. */
export const isNotificationEnabled = (): Promise<boolean> =>
  Notification.isNotificationEnabled().catch(() => true);

export const openNotificationSetting = (): Promise<void> =>
  Notification.openNotificationSetting().catch(noop);

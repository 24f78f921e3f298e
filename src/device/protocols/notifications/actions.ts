import type { RemindAppItem } from '@/app/config/notifications';
import type { NotifySetting } from '@/app/store/types/local';
import type { ForwardedApp } from '../../contract/alerts';
import { notBuilt } from '../../notBuilt';

export const getNotifySetting = notBuilt<() => Promise<void>>('getNotifySetting');
export const getSupportedMode = notBuilt<() => Promise<void>>('getSupportedMode');
export const updateNotification =
  notBuilt<(all: NotifySetting[], changed: NotifySetting[]) => Promise<void>>('updateNotification');
export const fixBleNotification = notBuilt<() => Promise<void>>('fixBleNotification');
export const getApplications = notBuilt<() => Promise<ForwardedApp[]>>('getApplications');
export const setApplicationEnable =
  notBuilt<(app: Pick<ForwardedApp, 'packageName' | 'isEnable'>) => Promise<void>>(
    'setApplicationEnable',
  );
export const setAllApplicationEnable =
  notBuilt<(on: boolean) => Promise<void>>('setAllApplicationEnable');
export const setReminderType =
  notBuilt<(packageName: string, type: RemindAppItem) => Promise<void>>('setReminderType');
export const isNotificationEnabled = notBuilt<() => Promise<boolean>>('isNotificationEnabled');
export const openNotificationSetting = notBuilt<() => Promise<void>>('openNotificationSetting');

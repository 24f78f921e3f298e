import { DeviceType } from '@/app/config/DeviceType';
import { NotifySource } from '@/app/config/notifications';
import { RemindMode, RemindType, WeekRepeatMode } from '@/app/config/reminders';
import { bleFeatures } from './bleFeatures';
import { bleLink } from './bleLink';

/** The one way of screens and store operations to a watch or earbuds. */
export const ble = {
  deviceType: DeviceType,
  remindMode: RemindMode,
  remindType: RemindType,
  weekRepeatMode: WeekRepeatMode,
  NotifySource,
  ...bleLink,
  ...bleFeatures,
};

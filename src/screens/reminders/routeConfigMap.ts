import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';

/** The pages of the reminders tab. */
export const routeConfigMap: RouteMap = {
  ReminderList: {
    screen: laterScreen(async () => (await import('./ReminderList/ReminderList')).ReminderList),
  },
  EditReminder: {
    screen: laterScreen(async () => (await import('./EditReminder/EditReminder')).EditReminder),
  },
  EditReminderOne: {
    screen: laterScreen(
      async () => (await import('./EditReminderOne/EditReminderOne')).EditReminderOne,
    ),
  },
  ReminderItemsSelect: {
    screen: laterScreen(
      async () => (await import('./ReminderItemsSelect/ReminderItemsSelect')).ReminderItemsSelect,
    ),
  },
};

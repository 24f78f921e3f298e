/*
 * Names the pages of the tab, loads the code of each by a dynamic import, and adds the parameters
 * of both editors to the shared `PageParams`, so that they are typed where a page reads them.
 */
import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import type { RemindOneTile } from './editing/remindOneTypeTiles';

/**
 * `index` is a reminder's id, not its place in the list; an id that no reminder has opens the
 * editor for a new one.
 */
declare module '@/app/navigation/routes' {
  interface PageParams {
    EditReminder: { index: number };
    EditReminderOne: { index: number; config: RemindOneTile };
  }
}

/** The pages of the reminders tab. */
export const routeConfigMap = {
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
} satisfies RouteMap;

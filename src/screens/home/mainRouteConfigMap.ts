import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { plainRoute } from '@/screens/plain/plainRoute';
import { routeConfigMap as reminderRoutes } from '@/screens/reminders/routeConfigMap';
import { routeConfigMap } from './HomeStack/routeConfigMap';

/** The watch's part of the app. */
export const mainRouteConfigMap: RouteMap = {
  Main: { screen: laterScreen(async () => (await import('./MainTabs/Main')).Main) },
  Share: plainRoute('Share'),
  ...routeConfigMap,
  ...reminderRoutes,
};

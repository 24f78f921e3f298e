import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { routeConfigMap as reminderRoutes } from '@/screens/reminders/routeConfigMap';
import { customRouteConfig } from '@/screens/watchfaces/customRouteConfig';
import { routeConfigMap } from './HomeStack/routeConfigMap';

/** The watch's part of the app. */
export const mainRouteConfigMap = {
  Main: { screen: laterScreen(async () => (await import('./MainTabs/Main')).Main) },
  Share: {
    screen: laterScreen(async () => (await import('./sharing/ShareCard')).ShareCard),
  },
  ...routeConfigMap,
  ...reminderRoutes,
  ...customRouteConfig,
} satisfies RouteMap;

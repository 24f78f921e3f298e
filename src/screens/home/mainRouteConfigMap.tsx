import type { RouteMap } from '@/app/navigation/RouteMap';
import { plainRoute } from '@/screens/plain/plainRoute';
import { createSideSlider } from './createSideSlider';
import { MainTabs } from './MainTabs/MainTabs';
import { routeConfigMap } from './routeConfigMap';

/** The watch's part of the app. */
export const mainRouteConfigMap: RouteMap = {
  Main: { screen: createSideSlider(MainTabs, 1) },
  Share: plainRoute('Share'),
  ...routeConfigMap,
};

import type { RouteMap } from '@/app/navigation/RouteMap';
import { PlainPage } from '@/screens/plain/PlainPage';
import { plainRoute } from '@/screens/plain/plainRoute';
import { createSideSlider } from './createSideSlider';

const Tabs = () => <PlainPage title="Home" menu />;

export const mainRouteConfigMap: RouteMap = {
  Main: { screen: createSideSlider(Tabs, 1) },
  Share: plainRoute('Share'),
};

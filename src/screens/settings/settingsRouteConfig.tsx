import type { RouteMap } from '@/app/navigation/RouteMap';
import { createSideSlider } from '@/screens/home/createSideSlider';
import { PlainPage } from '@/screens/plain/PlainPage';
import { plainRoute } from '@/screens/plain/plainRoute';

const Earbuds = () => <PlainPage title="Earphones" menu />;

export const settingsRouteConfig: RouteMap = {
  Settings: plainRoute('Settings'),
  SettingsEarBuds: plainRoute('Settings'),
  Update: plainRoute('Update'),
  OryneOTAMain: { screen: createSideSlider(Earbuds, 0) },
};

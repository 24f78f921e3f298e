import type { RouteMap } from '@/app/navigation/RouteMap';
import { createSideSlider } from '@/screens/home/createSideSlider';
import { DeviceRouteConfig } from '@/screens/pairing/DeviceRouteConfig';
import { PlainPage } from '@/screens/plain/PlainPage';
import { plainRoute } from '@/screens/plain/plainRoute';
import { Calibration } from './Calibration/Calibration';

const Earbuds = () => <PlainPage title="Earphones" menu />;

export const settingsRouteConfig: RouteMap = {
  Settings: plainRoute('Settings'),
  SettingsEarBuds: plainRoute('Settings'),
  ...DeviceRouteConfig,
  Calibration: { screen: Calibration },
  OryneOTAMain: { screen: createSideSlider(Earbuds, 0) },
};

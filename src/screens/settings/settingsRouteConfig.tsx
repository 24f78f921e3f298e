import type { RouteMap } from '@/app/navigation/RouteMap';
import { createSideSlider } from '@/screens/home/createSideSlider';
import { DeviceRouteConfig } from '@/screens/pairing/DeviceRouteConfig';
import { PlainPage } from '@/screens/plain/PlainPage';
import { Calibration } from './Calibration/Calibration';
import { Settings } from './Settings';

const Earbuds = () => <PlainPage title="Earphones" menu />;

export const settingsRouteConfig: RouteMap = {
  Settings: { screen: Settings },
  SettingsEarBuds: { screen: Settings },
  ...DeviceRouteConfig,
  Calibration: { screen: Calibration },
  OryneOTAMain: { screen: createSideSlider(Earbuds, 0) },
};

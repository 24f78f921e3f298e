/*
 * Maps a smaller set of settings pages to screens, with a plain page in a side slider for the
 * earbuds.
 */
import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { createSideSlider } from '@/screens/home/createSideSlider';
import { DeviceRouteConfig } from '@/screens/pairing/DeviceRouteConfig';
import { PlainPage } from '@/screens/plain/PlainPage';

/**
 * Shared by both settings routes below, so earbuds open the same page as a watch.
 */
const Settings = laterScreen(async () => (await import('./Settings')).Settings);
const Earbuds = () => <PlainPage title="Earphones" menu />;

export const settingsRouteConfig: RouteMap = {
  Settings: { screen: Settings },
  SettingsEarBuds: { screen: Settings },
  ...DeviceRouteConfig,
  Calibration: {
    screen: laterScreen(async () => (await import('./Calibration/Calibration')).Calibration),
  },
  OryneOTAMain: { screen: createSideSlider(Earbuds, 0) },
};

import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { DeviceRouteConfig } from '@/screens/pairing/DeviceRouteConfig';

const Settings = laterScreen(async () => (await import('./Settings')).Settings);

export const settingsRouteConfig: RouteMap = {
  Settings: { screen: Settings },
  SettingsEarBuds: { screen: Settings },
  ...DeviceRouteConfig,
  Calibration: {
    screen: laterScreen(async () => (await import('./Calibration/Calibration')).Calibration),
  },
  OryneOTAMain: { screen: laterScreen(async () => (await import('./OryneOTAMain')).OryneOTAMain) },
};

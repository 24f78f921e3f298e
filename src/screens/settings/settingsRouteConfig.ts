import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { DeviceRouteConfig } from '@/screens/pairing/DeviceRouteConfig';

export const settingsRouteConfig: RouteMap = {
  Settings: { screen: laterScreen(async () => (await import('./Settings')).Settings) },
  SettingsEarBuds: {
    screen: laterScreen(async () => (await import('./Settings')).SettingsEarBuds),
  },
  ...DeviceRouteConfig,
  Calibration: {
    screen: laterScreen(async () => (await import('./Calibration/Calibration')).Calibration),
  },
  OryneOTAMain: { screen: laterScreen(async () => (await import('./OryneOTAMain')).OryneOTAMain) },
};

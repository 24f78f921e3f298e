/*
 * Maps the names of the settings pages to their screens, including those for pairing, preset
 * answers and earbuds that are spread in from other route lists. Each screen written here is
 * imported inside a function given to laterScreen, so its module is loaded when that function runs
 * and not along with this list.
 */
import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import { OryneOTARouteConfig } from '@/screens/earbuds/OryneOTARouteConfig';
import { DeviceRouteConfig } from '@/screens/pairing/DeviceRouteConfig';
import { PresetAnswersRouteConf } from './PresetAnswers/PresetAnswersRouteConf';
import type { CalibrationParams } from './Calibration/useCalibration';
import type { PhotoParams } from './Camera/Photo';

/**
 * Merges into the shared PageParams, so that these pages' parameters are typed wherever routes are
 * used. The imports they need are types and load no page.
 */
declare module '@/app/navigation/routes' {
  interface PageParams {
    Calibration: CalibrationParams;
    Photo: PhotoParams;
    OryneOTAMain: { showInfo: boolean };
  }
}

/**
 * With satisfies the entries are checked against RouteMap while the exact page names stay known to
 * the compiler. Among equal names the later entry wins, so the place of each spread matters.
 */
export const settingsRouteConfig = {
  Settings: { screen: laterScreen(async () => (await import('./Settings')).Settings) },
  SettingsEarBuds: {
    screen: laterScreen(async () => (await import('./Settings')).SettingsEarBuds),
  },
  ...DeviceRouteConfig,
  Camera: { screen: laterScreen(async () => (await import('./Camera/Camera')).Camera) },
  Photo: {
    screen: laterScreen(async () => (await import('./Camera/Photo')).Photo),
    // The camera below goes on taking photos for the watch.
    options: { detachPreviousScreen: false },
  },
  NightMode: { screen: laterScreen(async () => (await import('./NightMode/NightMode')).NightMode) },
  CustomWatchButtons: {
    screen: laterScreen(
      async () => (await import('./CustomWatchButtons/CustomWatchButtons')).CustomWatchButtons,
    ),
  },
  Applications: {
    screen: laterScreen(async () => (await import('./Notifications/Applications')).Applications),
  },
  ...PresetAnswersRouteConf,
  Calibration: {
    screen: laterScreen(async () => (await import('./Calibration/Calibration')).Calibration),
  },
  Logout: { screen: laterScreen(async () => (await import('./Logout')).Logout) },
  LogoutWithMessage: {
    screen: laterScreen(async () => (await import('./Logout')).LogoutWithMessage),
  },
  OryneOTAMain: {
    screen: laterScreen(async () => (await import('@/screens/earbuds/OryneOTAMain')).OryneOTAMain),
  },
  EarphoneMain: {
    screen: laterScreen(async () => (await import('@/screens/earbuds/OryneOTAMain')).EarphoneMain),
  },
  ...OryneOTARouteConfig,
} satisfies RouteMap;

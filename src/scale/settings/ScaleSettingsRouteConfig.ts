import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';

/** The scale's settings, and the pages that open over them. */
export const ScaleSettingsRouteConfig: RouteMap = {
  ScaleSettings: {
    screen: laterScreen(async () => (await import('./ScaleSettingsPage')).ScaleSettings),
  },
  ScaleTutorial: {
    screen: laterScreen(
      async () => (await import('./tutorial/ScaleTutorialPage')).ScaleTutorialPage,
    ),
  },
  ScaleOperate: {
    screen: laterScreen(async () => (await import('./devices/ScaleOperate')).ScaleOperate),
  },
  MembersManagement: {
    screen: laterScreen(
      async () => (await import('./members/MembersManagement')).MembersManagement,
    ),
  },
  DeleteMaster: {
    screen: laterScreen(async () => (await import('./members/DeleteMaster')).DeleteMaster),
  },
  ScaleScreensCustiomization: {
    screen: laterScreen(
      async () => (await import('./screens/ScaleScreensCustiomization')).ScaleScreensCustiomization,
    ),
  },
  ScaleDeviceManagementResult: {
    screen: laterScreen(
      async () =>
        (await import('./screens/ScaleDeviceManagementResult')).ScaleDeviceManagementResult,
    ),
  },
  ScaleUnknownMeasurement: {
    screen: laterScreen(
      async () =>
        (await import('./unknown/ScaleUnknownMeasurementPage')).ScaleUnknownMeasurementPage,
    ),
  },
  SyncToAppleHealth: {
    screen: laterScreen(async () => (await import('./health/SyncToAppleHealth')).SyncToAppleHealth),
  },
  SyncToGoogleFit: {
    screen: laterScreen(async () => (await import('./health/SyncToGoogleFit')).SyncToGoogleFit),
  },
};

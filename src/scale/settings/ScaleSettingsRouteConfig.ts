/*
 * Maps route names to the scale's settings screens and declares the parameters that some of them
 * take. The dynamic imports sit inside functions, so a page's module is loaded when its function
 * is called, not with this map. The imports at the top are types and vanish at build time, which
 * keeps them from pulling the pages in early. The ScaleSettings route opens the bare navigator,
 * without the wrapper that ScaleSettingsPage puts around it.
 */
import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import type { DeleteMasterParams } from './members/DeleteMaster';
import type { ScaleMemberEntry } from './members/membership';
import type { Result } from './screens/ScaleDeviceManagementResult';

/**
 * Merges into the app's PageParams, so navigation to these routes is checked by type. The names
 * must equal the keys of the map below, which the compiler doesn't compare here. A route that
 * takes parameters needs its entry added by hand.
 */
declare module '@/app/navigation/routes' {
  interface PageParams {
    ScaleTutorial: { isFromSetting: boolean };
    ScaleOperate: { numOfScales: number };
    MembersManagement: { members: ScaleMemberEntry[] };
    DeleteMaster: DeleteMasterParams;
    ScaleDeviceManagementResult: Result;
  }
}

/** The scale's settings, and the pages that open over them. */
export const ScaleSettingsRouteConfig = {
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
} satisfies RouteMap;

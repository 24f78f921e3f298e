/*
 * Ties the route names of the watch faces to their screens and types the params those routes take.
 * Each screen's module is named in a dynamic import inside a function, so loading this table
 * doesn't load the pages; the other imports from them are types only.
 */
import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import type { WFChooseParams } from './choosers/WFChoose';
import type { WFWallpapersParams } from './choosers/WFWallpapers';
import type { PressedEntry, WFShowParams } from './WFShow/WFShowPage';

/**
 * This merges with the `PageParams` declared elsewhere. A key has to be spelled as in
 * `customRouteConfig`; WFStore is given no params here.
 */
declare module '@/app/navigation/routes' {
  interface PageParams {
    WFSelect: { deviceType: string };
    WFCreate: { deviceType: string };
    WFShow: WFShowParams;
    WFWallpapers: WFWallpapersParams;
    WFWidgets: PressedEntry & { deviceType: string };
    WFChoose: WFChooseParams;
  }
}

/** The pages of the watch faces, which open above the tab bar. */
export const customRouteConfig = {
  WFStore: { screen: laterScreen(async () => (await import('./WFStore/WFStore')).WFStore) },
  WFSelect: { screen: laterScreen(async () => (await import('./WFSelect/WFSelect')).WFSelect) },
  WFCreate: { screen: laterScreen(async () => (await import('./WFCreate/WFCreate')).WFCreate) },
  WFShow: { screen: laterScreen(async () => (await import('./WFShow/WFShowPage')).WFShowPage) },
  WFWallpapers: {
    screen: laterScreen(async () => (await import('./choosers/WFWallpapers')).WFWallpapers),
  },
  WFWidgets: { screen: laterScreen(async () => (await import('./WFWidgets/WFWidgets')).WFWidgets) },
  WFChoose: { screen: laterScreen(async () => (await import('./choosers/WFChoose')).WFChoose) },
} satisfies RouteMap;

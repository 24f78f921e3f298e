import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';
import type { Earbud } from '@/services/earbuds/OryneOtaManager';

declare module '@/app/navigation/routes' {
  interface PageParams {
    OryneOTAConnect: { device: Earbud };
  }
}

const takeOut = () => import('./update/OryneOTAPutOutDevice');

/** How an iPhone updates the earbuds, one after the other. */
export const OryneOTARouteConfig = {
  OryneOTAPutOutDevice: { screen: laterScreen(async () => (await takeOut()).OryneOTAPutOutDevice) },
  OryneOTAPutOutDeviceRight: {
    screen: laterScreen(async () => (await takeOut()).OryneOTAPutOutDeviceRight),
  },
  OryneOTAScanDevice: {
    screen: laterScreen(
      async () => (await import('./update/OryneOTAScanDevice')).OryneOTAScanDevice,
    ),
  },
  OryneOTAConnect: {
    screen: laterScreen(async () => (await import('./update/OryneOTAConnect')).OryneOTAConnect),
  },
  OryneOTACheckingUpdate: {
    screen: laterScreen(
      async () => (await import('./update/OryneOTACheckingUpdate')).OryneOTACheckingUpdate,
    ),
  },
  OryneOTAMacFlow: {
    screen: laterScreen(async () => (await import('./update/OryneOTAMacFlow')).OryneOTAMacFlow),
  },
  OryneOTAProgress: {
    screen: laterScreen(async () => (await import('./update/OryneOTAProgress')).OryneOTAProgress),
    options: { gestureEnabled: false },
  },
} satisfies RouteMap;

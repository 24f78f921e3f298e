import { laterScreen } from '@/app/navigation/laterScreen';
import type { RouteMap } from '@/app/navigation/RouteMap';

const takeOut = () => import('./update/OryneOTAPutOutDevice');

/** How an iPhone updates the earbuds, one after the other. */
export const OryneOTARouteConfig: RouteMap = {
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
};

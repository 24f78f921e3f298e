/*
 * Builds the app's settings so that its addresses all begin with the simulated service. The parts
 * `/production`, `/preproduction` and `/outside` in them are also what the phone's network looks
 * for when it decides whether a request needs a connection. An address without one of them would
 * load even while the phone is offline.
 */
import type { BuildSettings } from '@/platform/phonePort';

/** What the simulated outside services ask for. */
export const outsideKeys = {
  baiduKey: 'simulated-baidu-key',
  googleKey: 'simulated-google-key',
  weatherKey: 'simulated-weather-key',
};

/** The settings of a build that talks to the simulated service at the address and to nobody else. */
export function buildSettings(service: string): BuildSettings {
  // Preproduction comes first and production second: `both('/web/community')` gives
  // `/preproduction/web/community`, then `/production/web/community`, each after the service's
  // address.
  const both = (path: string): [string, string] => [
    `${service}/preproduction${path}`,
    `${service}/production${path}`,
  ];
  return {
    apiHost: both(''),
    communityHost: both('/web/community'),
    watchFaceStoreHost: both('/web/watchfaces'),
    watchFaceSite: `${service}/outside/faces`,
    scalePlatformEndpoint: both('/scales/wsp?code='),
    makerSite: `${service}/outside/maker`,
    makerFiles: `${service}/outside/files`,
    supportSite: `${service}/outside/support`,
    earbudsSite: `${service}/outside/earbuds`,
    storeSite: { android: `${service}/outside/store`, ios: `${service}/outside/store/app` },
    googleMapsHost: `${service}/outside/google`,
    baiduMapsHost: `${service}/outside/baidu`,
    weatherHost: `${service}/outside/weather`,
    uuidHost: `${service}/outside/uuid`,
    clientId: {
      android: ['1000000000000000001', '1000000000000000002'],
      ios: ['1000000000000000003', '1000000000000000004'],
    },
    twitter: { key: 'simulated', secret: 'simulated' },
    google: {
      clientID: { android: 'simulated', ios: 'simulated' },
      serverClientID: 'simulated',
    },
    facebookAppId: '000000000000000',
    ...outsideKeys,
  };
}

import { createHash, randomUUID } from 'node:crypto';
import { resourceNamed } from '../bundle';
import { idle, type StandIn } from '../StandIn';

/** Expo's small modules: facts about the phone and the build, letters, the splash picture, digests. */
export const standIn: StandIn = (handset) => {
  const { phone, build } = handset;
  const info = phone.info();
  // Since Android 14, a tag tells the first day of the week and the unit of temperature that its owner has set.
  const preferences = phone.state.os === 'android' ? '-u-fw-fri-mu-celsius' : '';
  const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
  const idleScreen = (isKept: boolean) =>
    handset.late(() => handset.call('ScreenIdleModule', 'setIdleEnable', isKept));
  return {
    expo: {
      ExponentConstants: {
        manifest: { extra: { ...phone.settings(), ...build.settings } },
        executionEnvironment: 'bare',
        getWebViewUserAgentAsync: handset.late(() => `Mozilla/5.0 (${info.systemName})`),
      },
      ExpoApplication: {
        nativeBuildVersion: info.buildVersion,
        applicationId: info.bundleIdentifier,
      },
      ExpoDevice: {
        platformApiLevel: info.apiLevel,
        brand: info.brand,
        modelName: info.model,
        osName: info.systemName,
        osVersion: info.systemVersion,
        deviceName: info.deviceName,
      },
      ExpoLocalization: {
        getLocales: () => phone.state.locales.map((tag) => ({ languageTag: tag + preferences })),
        getCalendars: () => [{ timeZone }],
      },
      ExpoAsset: {
        downloadAsync: handset.late((uri: string) => {
          const resource = uri.includes(':') ? undefined : resourceNamed(uri);
          if (!resource) return uri;
          handset.phone.disk.files.set(`/cache/${uri}`, resource);
          return `file:///cache/${uri}`;
        }),
      },
      ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: handset.late(() => {}) },
      ExpoSplashScreen: { preventAutoHideAsync: handset.late(() => true), ...idle('hide') },
      ExpoKeepAwake: { activate: idleScreen(true), deactivate: idleScreen(false) },
      ExpoCrypto: {
        randomUUID,
        digest: (algorithm: string, into: Uint8Array, bytes: Uint8Array) =>
          into.set(createHash(algorithm.replace('-', '')).update(bytes).digest()),
      },
      ExpoCryptoAES: {},
    },
  };
};

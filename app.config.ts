import type { ExpoConfig } from 'expo/config';
import manifest from './package.json';

/** Addresses and keys come from the environment of the build, one variable each. */
const setting = (name: string) => process.env[`RIVANTA_${name}`] ?? '';
const perServerSet = (name: string) => [setting(`${name}_PREPRODUCTION`), setting(name)];

const config: ExpoConfig = {
  name: 'Rivanta',
  slug: 'rivanta',
  scheme: 'rudiredadirerizevo',
  version: manifest.version,
  orientation: 'portrait',
  ios: { bundleIdentifier: 'com.quillmor.rivanta' },
  android: { package: 'com.quillmor.rivanta' },
  plugins: [
    'expo-sqlite',
    'expo-secure-store',
    'expo-localization',
    // The phone rings for its owner from the background too; the app never records.
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false }],
  ],
  extra: {
    apiHost: perServerSet('API_HOST'),
    communityHost: perServerSet('COMMUNITY_HOST'),
    watchFaceStoreHost: perServerSet('WATCHFACE_STORE_HOST'),
    scalePlatformEndpoint: perServerSet('SCALE_PLATFORM_ENDPOINT'),
    makerSite: setting('MAKER_SITE'),
    googleMapsHost: setting('GOOGLE_MAPS_HOST'),
    clientId: {
      android: perServerSet('CLIENT_ID_ANDROID'),
      ios: perServerSet('CLIENT_ID_IOS'),
    },
    twitter: { key: setting('TWITTER_KEY'), secret: setting('TWITTER_SECRET') },
    google: {
      clientID: {
        android: setting('GOOGLE_CLIENT_ID_ANDROID'),
        ios: setting('GOOGLE_CLIENT_ID_IOS'),
      },
      serverClientID: setting('GOOGLE_SERVER_CLIENT_ID'),
    },
    facebookAppId: setting('FACEBOOK_APP_ID'),
    baiduKey: setting('BAIDU_KEY'),
    googleKey: setting('GOOGLE_KEY'),
  },
};

export default config;

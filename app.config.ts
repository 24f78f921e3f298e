import type { ExpoConfig } from 'expo/config';
import manifest from './package.json';

/** Addresses and keys come from the environment of the build, one variable each. */
const setting = (name: string) => process.env[`RIVANTA_${name}`] ?? '';
const perServerSet = (name: string) => [setting(`${name}_PREPRODUCTION`), setting(name)];

const facebookAppId = setting('FACEBOOK_APP_ID');
const googleClientId = setting('GOOGLE_CLIENT_ID_IOS');

/** The sign-in services that this build has keys for. */
const signInPlugins: ExpoConfig['plugins'] = [];
if (facebookAppId)
  signInPlugins.push([
    'react-native-fbsdk-next',
    {
      appID: facebookAppId,
      clientToken: setting('FACEBOOK_CLIENT_TOKEN'),
      displayName: 'Rivanta',
      scheme: `fb${facebookAppId}`,
    },
  ]);
if (googleClientId)
  signInPlugins.push([
    '@react-native-google-signin/google-signin',
    { iosUrlScheme: googleClientId.split('.').reverse().join('.') },
  ]);

const config: ExpoConfig = {
  name: 'Rivanta',
  slug: 'rivanta',
  scheme: 'rudiredadirerizevo',
  version: manifest.version,
  orientation: 'portrait',
  ios: { bundleIdentifier: 'com.quillmor.rivanta', usesAppleSignIn: true },
  android: { package: 'com.quillmor.rivanta' },
  plugins: [
    'expo-sqlite',
    'expo-secure-store',
    'expo-localization',
    // The phone rings for its owner from the background too; the app never records.
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false }],
    'expo-apple-authentication',
    ...signInPlugins,
  ],
  extra: {
    apiHost: perServerSet('API_HOST'),
    communityHost: perServerSet('COMMUNITY_HOST'),
    watchFaceStoreHost: perServerSet('WATCHFACE_STORE_HOST'),
    scalePlatformEndpoint: perServerSet('SCALE_PLATFORM_ENDPOINT'),
    makerSite: setting('MAKER_SITE'),
    supportSite: setting('SUPPORT_SITE'),
    storeSite: { android: setting('STORE_SITE_ANDROID'), ios: setting('STORE_PAGE_IOS') },
    googleMapsHost: setting('GOOGLE_MAPS_HOST'),
    clientId: {
      android: perServerSet('CLIENT_ID_ANDROID'),
      ios: perServerSet('CLIENT_ID_IOS'),
    },
    twitter: { key: setting('TWITTER_KEY'), secret: setting('TWITTER_SECRET') },
    google: {
      clientID: {
        android: setting('GOOGLE_CLIENT_ID_ANDROID'),
        ios: googleClientId,
      },
      serverClientID: setting('GOOGLE_SERVER_CLIENT_ID'),
    },
    facebookAppId,
    baiduKey: setting('BAIDU_KEY'),
    googleKey: setting('GOOGLE_KEY'),
  },
};

export default config;

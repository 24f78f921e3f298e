import type { ExpoConfig } from 'expo/config';
import manifest from './package.json';
import permissionTexts from './src/i18n/en/permissions.json';
import { en as onlyOnIOS } from './src/i18n/iosQuestions.json';

/** Addresses and keys come from the environment of the build, one variable each. */
const setting = (name: string) => process.env[`RIVANTA_${name}`] ?? '';
const perServerSet = (name: string) => [setting(`${name}_PREPRODUCTION`), setting(name)];

const facebookAppId = setting('FACEBOOK_APP_ID');
const googleClientId = setting('GOOGLE_CLIENT_ID_IOS');

/** The sign-in services that this build has keys for. Without one, Facebook's would start all the same. */
const signInPlugins: ExpoConfig['plugins'] = [];
signInPlugins.push(
  facebookAppId
    ? [
        'react-native-fbsdk-next',
        {
          appID: facebookAppId,
          clientToken: setting('FACEBOOK_CLIENT_TOKEN'),
          displayName: 'Rivanta',
          scheme: `fb${facebookAppId}`,
        },
      ]
    : ['./scripts/withoutExpoModule.js', 'react-native-fbsdk-next'],
);
if (googleClientId)
  signInPlugins.push([
    '@react-native-google-signin/google-signin',
    { iosUrlScheme: googleClientId.split('.').reverse().join('.') },
  ]);

/** What a phone lets the app ask for, beside what its packages name themselves. */
const androidPermissions = [
  'CAMERA',
  'BLUETOOTH',
  'BLUETOOTH_ADMIN',
  'BLUETOOTH_SCAN',
  'BLUETOOTH_CONNECT',
  'BLUETOOTH_ADVERTISE',
  'SEND_SMS',
  'RECEIVE_SMS',
  'READ_SMS',
  'RECEIVE_MMS',
  'READ_PHONE_STATE',
  'READ_CONTACTS',
  'CALL_PHONE',
  'READ_CALL_LOG',
  'ANSWER_PHONE_CALLS',
  'POST_NOTIFICATIONS',
  'FOREGROUND_SERVICE',
  'FOREGROUND_SERVICE_CONNECTED_DEVICE',
];

/** iOS shows these texts when the app asks, and ends an app that has none. */
const reasons = Object.fromEntries(
  Object.entries(permissionTexts).filter(([name]) => name.endsWith('UsageDescription')),
);

/** Behind the maker's logo, on the icon and while the app starts. */
const DARK = '#121418';

const config: ExpoConfig = {
  name: 'Rivanta',
  slug: 'rivanta',
  scheme: 'rudiredadirerizevo',
  version: manifest.version,
  orientation: 'portrait',
  icon: './static/app/icon.png',
  ios: {
    bundleIdentifier: 'com.quillmor.rivanta',
    usesAppleSignIn: true,
    infoPlist: {
      ...reasons,
      NSBluetoothAlwaysUsageDescription: permissionTexts.NSBluetoothPeripheralUsageDescription,
      ...onlyOnIOS,
      // Lets the translated questions count, though the app's own texts aren't in Apple's form.
      CFBundleAllowMixedLocalizations: true,
      UIBackgroundModes: ['bluetooth-central'],
    },
    // Xcode changes the environment of push messages when it signs for the store.
    entitlements: { 'aps-environment': 'development', 'com.apple.developer.healthkit': true },
  },
  android: {
    package: 'com.quillmor.rivanta',
    permissions: androidPermissions.map((name) => `android.permission.${name}`),
    blockedPermissions: [
      'android.permission.WRITE_CALENDAR',
      // Expo's template asks for it, for the messages of a debug build.
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    adaptiveIcon: { foregroundImage: './static/app/mark.png', backgroundColor: DARK },
  },
  plugins: [
    ['./scripts/withAppKey.js', 'dashel2'],
    './scripts/withLinksOnce.js',
    './scripts/withLightTheme.js',
    './scripts/withQuestionsInEveryLanguage.js',
    [
      'expo-splash-screen',
      {
        backgroundColor: DARK,
        ios: { image: './static/app/splash.png', imageWidth: 240 },
        android: { image: './static/app/mark.png', imageWidth: 240 },
      },
    ],
    // Android hides the apps that aren't asked for: Google Fit, and all whose notifications can go on to a watch.
    [
      'expo-build-properties',
      {
        android: {
          // Android 7 and 8 else let the app speak unencrypted.
          usesCleartextTraffic: false,
          manifestQueries: {
            package: ['com.google.android.apps.fitness'],
            intent: [{ action: 'MAIN', category: ['LAUNCHER'] }],
          },
        },
      },
    ],
    'expo-sqlite',
    ['expo-secure-store', { faceIDPermission: false }],
    // The pages aren't laid out from right to left, which phones in Hebrew or Arabic would do to them.
    ['expo-localization', { supportsRTL: false }],
    // The phone rings for its owner from the background too; the app never records.
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
    [
      'expo-calendar',
      {
        calendarPermission: permissionTexts.NSCalendarsUsageDescription,
        remindersPermission: false,
      },
    ],
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: permissionTexts.NSLocationAlwaysUsageDescription,
        motionUsagePermission: false,
      },
    ],
    // The app only adds photos; the phone's own picker hands them out.
    ['expo-media-library', { granularPermissions: [] }],
    'expo-apple-authentication',
    'react-native-wifi-reborn',
    ...signInPlugins,
  ],
  extra: {
    apiHost: perServerSet('API_HOST'),
    communityHost: perServerSet('COMMUNITY_HOST'),
    watchFaceStoreHost: perServerSet('WATCHFACE_STORE_HOST'),
    watchFaceSite: setting('WATCHFACE_SITE'),
    scalePlatformEndpoint: perServerSet('SCALE_PLATFORM_ENDPOINT'),
    makerSite: setting('MAKER_SITE'),
    makerFiles: setting('MAKER_FILES'),
    supportSite: setting('SUPPORT_SITE'),
    earbudsSite: setting('EARBUDS_SITE'),
    storeSite: { android: setting('STORE_SITE_ANDROID'), ios: setting('STORE_PAGE_IOS') },
    googleMapsHost: setting('GOOGLE_MAPS_HOST'),
    baiduMapsHost: setting('BAIDU_MAPS_HOST'),
    weatherHost: setting('WEATHER_HOST'),
    uuidHost: setting('UUID_HOST'),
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
    weatherKey: setting('WEATHER_KEY'),
  },
};

export default config;

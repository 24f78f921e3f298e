import { buildSettings } from '@/platform/buildSettings';
import { hostInfo, hostOS, locales, timeZone } from '@/platform/host';
import type { PerServerSet } from '@/platform/phonePort';
import type { AppDispatch, RootState } from '../store/types/RootState';
import { countryInPinyin, countryList } from './countries';
import { devices } from './devices';
import { PackageManifest } from './PackageManifest';
import {
  bluetoothConfirmPictures,
  choicePictures,
  nightModePictures,
  scalePictures,
} from './pictures';
import { watchFaces } from './watchfaces';

/** For code that runs outside the screens; does nothing until the app has set itself up. */
const control: { dispatch: AppDispatch; getState: () => RootState } = {
  dispatch: (() => null) as unknown as AppDispatch,
  getState: () => null as unknown as RootState,
};

const pages = (hosts: PerServerSet, preProduction: string, production: string): PerServerSet => [
  hosts[0] + preProduction,
  hosts[1] + production,
];

/**
 * The app's fixed configuration. What the phone or the build decides is read when it is asked for. A pair of texts holds
 * the value of the pre-production and that of the production server set, in the order of `Number(env)`. Some members are
 * agreed names without a caller here.
 */
export const AppConstants = {
  control,
  appName: 'Rivanta',
  appVersion: PackageManifest.version,
  get model() {
    return hostInfo().model;
  },
  get osVersion() {
    return hostInfo().systemVersion;
  },
  get appLevel() {
    return hostInfo().apiLevel;
  },
  timeZone,
  /** The language tag that the phone prefers, as "fr-FR". */
  locale: (): string => locales()[0] ?? 'en',

  get client_id(): PerServerSet {
    return buildSettings().clientId[hostOS()];
  },
  url: {
    get apiHost() {
      return buildSettings().apiHost;
    },
    get v2ApiHost() {
      return buildSettings().apiHost;
    },
    get community() {
      const page = '/index.html';
      return pages(
        buildSettings().communityHost,
        `/community/v2/develop${page}`,
        `/community/v2/master${page}`,
      );
    },
    get watchFaceStore() {
      const page = '/v2/mobile/index.html';
      return pages(buildSettings().watchFaceStoreHost, page, page);
    },
    get tarvelBaseUrl() {
      return buildSettings().scalePlatformEndpoint;
    },
    /** How the addresses begin that the web pages may load. */
    prefixes: ['https', 'http'],
  },
  userAgent: `Rivanta/${PackageManifest.version}`,
  get twitter() {
    return buildSettings().twitter;
  },
  get google() {
    const { clientID, serverClientID } = buildSettings().google;
    return { clientID: clientID[hostOS()], serverClientID };
  },
  get facebook() {
    return { app_id: buildSettings().facebookAppId };
  },
  get BAIDUAK() {
    return buildSettings().baiduKey;
  },
  get GOOGLEAK() {
    return buildSettings().googleKey;
  },
  get TERMS_OF_SERVICE_LINK() {
    return `${buildSettings().makerSite}/eu/en/general-terms`;
  },
  get PRIVACY_POLICY_LINK() {
    return `${buildSettings().makerSite}/eu/en/privacy-policy`;
  },

  countryList,
  countryInPinyin,
  gender: ['MALE', 'FEMALE', 'UNSPECIFIED'],
  activityGraph: ['rows', 'circles'],

  devices,
  get blueToothConfirmImage() {
    return bluetoothConfirmPictures[hostOS()];
  },
  /** Icons by reminder type. */
  reminderTypeList: [
    'alarm',
    'eat',
    'medicine',
    'sport',
    'drink',
    'sleep',
    'alarm',
    'event',
    'bills',
    'personal',
  ],
  nightModeList: nightModePictures,
  watchface: watchFaces,
  oryneImage: choicePictures.earbuds,
  luWatchImage: choicePictures.watch,
  luDeviceSelection: choicePictures.button,
  oryneProductNameForApi: 'Oryne',
  orynePremiumProductNameForApi: 'OrynePremium',
  /** Stands in the name of the standard earbuds on iOS. */
  oryneProductNameIdentifierForIos: '1ble',

  trackingQueryStr: {
    type: {
      calorie: 'calorie',
      distance: 'distance',
      duration: 'duration',
      heartRate: 'heartrate',
      step: 'step',
    },
    duration: {
      ofDay: 'of-day',
      ofWeek: 'of-week',
      ofMonth: 'of-month',
      ofYear: 'of-year',
    },
    groupBy: {
      by1Min: 'by-minute',
      by5Mins: 'by-5-minutes',
      byHour: 'by-hour',
      byDay: 'by-day',
      byWeek: 'by-week',
      byMonth: 'by-month',
      byYear: 'by-year',
    },
  },

  tarvelGoalTypes: { loseWeight: 'LOSE', gainWeight: 'GAIN', maintainWeight: 'MAINTAIN' },
  tarvelGoalUnit: { kg: 'KG', lb: 'LB' },
  tarvelDefaultGoalWeight: { Kg: 65, Lb: 143 },
  tarvelDefaultImage: scalePictures.product,
  tarvelBmiImage: scalePictures.bmi,
  tarvelWifiImage: scalePictures.wifi,
  tarvelWifiCheckImage: scalePictures.wifiCheck,
  tarvelWifiRoughImage: scalePictures.wifiFailed,
  tarvelBlueToothRoughImage: scalePictures.bluetoothFailed,
  tarvelWifiSetupImage: scalePictures.setup,
  tarvelFootDrawingImage: scalePictures.feet,
  defaultPseudonym: 'AA',
} as const;

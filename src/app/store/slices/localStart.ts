import { once } from '../handlers';
import type { LocalState } from '../types/local';
import { genevaOffset } from './genevaOffset';

const heartRateLimits = { isList: false, step: 1, max: 220, min: 40 };

export const localStart = once((): LocalState => ({
  reminders: [],
  goals: {
    step: '7000',
    distance: '5',
    distanceUnit: 'Km',
    calorie: '350',
    duration: '60',
    sleep: '28800',
  },
  profile: {
    dateOfBirth: [],
    gender: '',
    height: null,
    heightUnit: 'METRIC',
    weight: null,
    weightUnit: 'METRIC',
    country: '',
  },
  unit: 'METRIC',
  secondTimeZone: {
    city: 'Geneva',
    time: genevaOffset(),
    id: '10167',
    timezone: 'Europe/Zurich',
    isUnchosen: true,
  },
  battery: 0,
  device: {},
  deviceStorage: [],
  weatherConfig: {
    auto: true,
    city: 'Geneva',
    units: 'Celsius',
    isSupportSwitchUnit: false,
    query: 'Geneva,Switzerland',
  },
  homeMode: 'circles',
  todayActivity: {},
  notification: { settings: [], modes: [], antiLost: false },
  toPost: { sportCache: { quillmor: [], strava: [], googlefit: [] } },
  heartAlert: {
    minAlert: heartRateLimits,
    maxAlert: heartRateLimits,
    interval: { isList: true, list: [300, 600, 900, 1800, 2700, 3600], max: 0, min: 0, step: 0 },
  },
  savedInWatchList: [],
  lastSyncProfileTime: Date.now(),
  deviceTypeList: [],
  earbudsTypeList: ['oryne'],
  env: true,
  customWatchButtonsValue: { customWatchButtonsValue: [] },
  firmwareInformation: { firmwareInformation: '' },
  deviceInformation: { deviceInformation: {} },
  appState: true,
  deviceCategory: '',
  isOryneConnected: false,
  isWatchConnected: false,
  equalizer: {
    isTurnedOn: false,
    isPreset: true,
    baseFreqValues: ['60', '230', '910', '3600', '14000'],
    bandLevel: [],
    storedSelectedItemIndex: 0,
    customProfiles: Array.from({ length: 10 }, (_, position) => ({
      name: `Custom ${position + 1}`,
      values: [],
    })),
  },
  bodyTemp: { autoTrack: true, every: 60, rangeAlert: false, highTemp: 38 },
  localHealthPermission: { water: true },
}));

import { provideAppNeeds } from '@/app/needs';
import type { RequestResult } from '@/app/net/RequestOptions';
import { provideDeviceNeeds, type DayTotals } from '@/device/needs';

const nobody = async () => {};
const nothing = () => nobody;
const none: DayTotals = { CAL: 0, DURATION: 0, STEPS: 0, DISTANCE: 0 };

const missing = (name: string) => async (): Promise<never> => {
  throw new Error(`Nobody is there for ${name}`);
};

const healthAccount = (name: string) => ({
  init: missing(`${name}.init`),
  doLogin: missing(`${name}.doLogin`),
  doLogout: missing(`${name}.doLogout`),
});

const noService = async (): Promise<RequestResult> => ({
  code: 512,
  message: 'Network request failed',
});

/** For a test or measure of one layer: what it hands upwards goes to nobody, and what has to be done there fails. */
export function leaveLayersAlone(): void {
  provideAppNeeds({
    todaysTotals: async () => ({}),
    showToast: () => {},
    getNotificationSettings: noService,
    saveNotificationSettings: noService,
    generateAuthToken: noService,
  });
  provideDeviceNeeds({
    stepsMonitor: nobody,
    sleepsMonitor: nobody,
    heartRateMonitor: nobody,
    realStepListener: nobody,
    sportSourceListener: nobody,
    bodyTemperatureListener: nobody,
    hasRoomForHistory: () => true,
    syncAllGoals: nobody,
    refreshUI: nobody,
    refreshUIWithGetHistory: nobody,
    countHoursAnew: () => {},
    forgetFaces: nobody,

    HealthProData: { getData: () => none, getThreshold: () => none, setThreshold: () => {} },
    uploadActivity: missing('uploadActivity'),
    stravaProvider: healthAccount('stravaProvider'),
    googleFitProvider: {
      ...healthAccount('googleFitProvider'),
      doSupport: missing('googleFitProvider.doSupport'),
    },

    checkFotaVersion: async () => undefined,
    isSeniorVersion: async () => false,
    checkHalvoVersion: async () => false,
    getCurrentDeviceFirmwareVersion: missing('getCurrentDeviceFirmwareVersion'),
    getDeviceCode: missing('getDeviceCode'),

    updateProfileUnit: nothing,
    weatherAction: nothing,
  });
}

import type { MeasurementSystem } from '@/app/config/measurement';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { LatestFirmwares } from '@/app/store/types/WearableDevice';
import type { RealStep, WorkoutRecord } from './contract/activity';
import type { BodyTemperatureData } from './contract/measuring';
import type { Wearer } from './wearer';

/** Kilocalories, minutes and kilometres. */
export interface DayTotals {
  CAL: number;
  DURATION: number;
  STEPS: number;
  DISTANCE: number;
}

interface HealthAccount {
  init: () => Promise<unknown>;
  doLogin: () => Promise<unknown>;
  doLogout: () => Promise<unknown>;
}

/** What the device layer asks of the layers above it. `root/start.ts` provides this before anything else runs. */
export interface DeviceNeeds {
  // What becomes of the watch's data.
  stepsMonitor: () => Promise<void>;
  sleepsMonitor: () => Promise<void>;
  heartRateMonitor: () => Promise<void>;
  realStepListener: (totals: RealStep) => Promise<void>;
  sportSourceListener: (workout: WorkoutRecord) => Promise<void>;
  bodyTemperatureListener: (readings: BodyTemperatureData[], from?: Wearer) => Promise<void>;
  /** False while the phone can't store what the watch gave it before. */
  hasRoomForHistory: () => boolean;
  /** Sends the day's goals to the service; unless forced, only those that changed. */
  syncAllGoals: (force?: boolean) => Promise<void>;
  refreshUI: () => Promise<void>;
  /** Reads the watch's histories first. */
  refreshUIWithGetHistory: () => Promise<void>;
  /** After a reset of a watch that tells totals of hours. */
  countHoursAnew: (owner: string, watch: string) => void;
  /** Drops the record of the faces that were put on the watch of that name. */
  forgetFaces: (deviceName: string) => Promise<void>;

  // The health platforms.
  HealthProData: {
    getData: () => DayTotals;
    /** The totals of the last upload. */
    getThreshold: () => DayTotals;
    setThreshold: (totals: DayTotals) => void;
  };
  uploadActivity: (workouts: object[], deviceName: string) => Promise<unknown>;
  stravaProvider: HealthAccount;
  googleFitProvider: HealthAccount & { doSupport: () => Promise<unknown> };

  // The watch's firmware.
  /** Answers false when the device can't be named, and an offer only for some products. */
  checkFotaVersion: (
    productId: string,
  ) => Promise<{ type: string; fota?: LatestFirmwares } | false | undefined>;
  isSeniorVersion: () => Promise<boolean | undefined>;
  /** Nothing after the watch was offered an update. */
  checkHalvoVersion: () => Promise<boolean | undefined>;
  getCurrentDeviceFirmwareVersion: () => Promise<string | undefined>;
  getDeviceCode: () => Promise<number | undefined>;

  // The account's profile and the weather.
  updateProfileUnit: (
    system: MeasurementSystem,
    loading?: boolean,
  ) => StoreOperation<Promise<unknown>>;
  weatherAction: () => StoreOperation<Promise<unknown>>;
}

export const needs = {} as DeviceNeeds;

export const provideDeviceNeeds = (all: DeviceNeeds): void => void Object.assign(needs, all);

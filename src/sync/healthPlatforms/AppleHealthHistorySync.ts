import { HealthKitType, SleepAnalysis } from '@/app/config/healthKit';
import { SleepState } from '@/app/config/SleepState';
import { FileLogger } from '@/app/log/FileLogger';
import { catchError } from '@/app/net/catchError';
import type { HeartRateData, SleepData, StepData } from '@/device/contract/activity';
import { hostOS } from '@/platform/host';
import { AppleHealthKit } from './AppleHealthKit';
import type { QuantitySample } from './HealthKitModule';

/** The states of one night, from its start to its end. */
export type SleepGroup = readonly SleepData[];

const onIOS = <Given>(work: (given: Given) => void) =>
  catchError((given: Given) => {
    if (hostOS() === 'ios') work(given);
  });

function save(kind: HealthKitType, samples: QuantitySample[]): void {
  if (samples.length > 0) AppleHealthKit.saveQuantitySamples(kind, samples).catch(() => {});
}

const utc = (ms: number) => `${new Date(ms).toISOString().slice(0, 19)}Z`;

function sleepSamples(night: SleepGroup): QuantitySample[] {
  const end = night.at(-1)?.date ?? '';
  return night.slice(0, -1).map(({ state, date }, at) => {
    const inBed = state === SleepState.START || state === SleepState.END;
    return {
      value: inBed ? SleepAnalysis.InBed : SleepAnalysis.Asleep,
      startDate: date,
      endDate: inBed ? end : (night[at + 1]?.date ?? end),
    };
  });
}

/** Hands the watch's history to Apple Health, and waits for nothing. */
export const AppleHealthHistorySync = {
  syncStepHistory: onIOS((records: readonly StepData[]) => {
    const samplesOf = (value: (record: StepData) => number) =>
      records.map((record) => ({
        value: value(record),
        startDate: utc(Date.parse(record.date) - record.duration * 1000),
        endDate: record.date,
      }));
    const steps = samplesOf(({ step }) => step);
    const energy = samplesOf(({ calorie }) => calorie / 1000);
    const distance = samplesOf((record) => record.distance);
    FileLogger.log('AppleHealthKit step', steps);
    FileLogger.log('AppleHealthKit cal', energy);
    FileLogger.log('AppleHealthKit dis', distance);
    save(HealthKitType.ActiveEnergyBurned, energy);
    save(HealthKitType.DistanceWalkingRunning, distance);
    save(HealthKitType.StepCount, steps);
  }),

  syncHrateHistory: onIOS((records: readonly HeartRateData[]) => {
    const samples = records.map(({ heartRate, date }) => ({
      value: heartRate,
      startDate: date,
      endDate: date,
    }));
    FileLogger.log('AppleHealthKit heartrate', samples);
    save(HealthKitType.HeartRate, samples);
  }),

  syncSleepHistory: onIOS((nights: readonly SleepGroup[]) => {
    FileLogger.log('sleepsGroups', nights);
    for (const night of nights) {
      const samples = sleepSamples(night);
      FileLogger.log('sleeps', night);
      FileLogger.log('AppleHealthKit sleep', samples);
      save(HealthKitType.SleepAnalysis, samples);
    }
  }),
};

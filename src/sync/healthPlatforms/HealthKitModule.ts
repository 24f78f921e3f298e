import type { HealthKitType, WATER } from '@/app/config/healthKit';

export type HealthKitKind = HealthKitType | typeof WATER;

export interface QuantitySample {
  value: number;
  startDate: string;
  endDate: string;
}

/** Whether a type may be written: 0 when nobody was asked, 1 for no, 2 for yes. */
export type HealthPermissions = Record<`HKQuantityTypeIdentifier${string}`, 0 | 1 | 2>;

/** The way to Apple Health; on iPhones only. */
export interface HealthKitModule {
  isHealthDataAvailable: () => boolean;
  requestAuthorization: () => void;
  requestStepAuthorization: () => void;
  getSevenDaysSteps: () => unknown;
  testNotification: (value: unknown) => unknown;
  saveQuantitySamples: (kind: HealthKitKind, samples: readonly QuantitySample[]) => void;
  getAppleHealthPermissionStatus: () => HealthPermissions;
  /** Removes the app's samples of this kind that have the times of these, whatever their values. */
  removeData: (kind: HealthKitKind, samples: readonly QuantitySample[]) => void;
}

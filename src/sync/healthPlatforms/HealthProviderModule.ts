import type { StravaSportType } from '@/app/config/workouts';

export interface StravaTrackPoint {
  timestamp: string;
  altitudeInMeters: number;
  distanceInMeters: number;
  speed: number;
  latitude: number;
  longitude: number;
  runCadence: number;
}

/** A workout for the health platforms. */
export interface StravaSport {
  /** -1 for a kind that they don't have. */
  sportType: StravaSportType | -1;
  startTime: string;
  totalTimeInSeconds: number;
  distanceInMeters: number;
  step: number;
  /** Kilocalories. */
  calorie: number;
  trackPoints: StravaTrackPoint[];
}

/** A weigh-in for Google Fit, with what its owner chose to share. */
export interface TarvelMeasurement {
  /** Kilograms. */
  weight?: number;
  heartRate?: number;
  /** In ms. */
  recordTimestamp: number;
}

/** The phone's way to Strava and Google Fit, which keeps their sign-ins. */
export interface HealthProviderModule {
  isLoginStrava: () => boolean;
  loginStrava: () => boolean;
  logoutStrava: () => void;
  isSupportGoogleFit: () => boolean;
  isLoginGoogleFit: () => boolean;
  loginGoogleFit: () => boolean;
  logoutGoogleFit: () => void;
  /** Whether a platform took them: if none did, they are offered again. Beside workouts it takes the day's walk. */
  uploadActivity: (workouts: readonly object[], deviceName: string) => boolean;
  authorizeTarvelSyncWithGoogleFit: () => boolean;
  submitMeasurement: (measurement: TarvelMeasurement) => void;
  deleteMeasurement: (measurement: TarvelMeasurement) => void;
  enableEvent: (on: boolean) => void;
}

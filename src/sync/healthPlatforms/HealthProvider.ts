import { log } from '@/app/calls/log';
import { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { nativeModule } from '@/platform/native';
import type { HealthProviderModule, TarvelMeasurement } from './HealthProviderModule';

class IHealthProviderModule {
  displayName(): string {
    return 'IHealthProviderModule';
  }

  native() {
    return nativeModule<HealthProviderModule>('HealthProviderModule');
  }

  @log
  isLoginStrava() {
    return this.native().isLoginStrava();
  }

  /** Whether Strava is linked after the attempt. */
  @log
  loginStrava() {
    return this.native().loginStrava();
  }

  @log
  logoutStrava() {
    return this.native().logoutStrava();
  }

  @log
  isSupportGoogleFit() {
    return this.native().isSupportGoogleFit();
  }

  @log
  isLoginGoogleFit() {
    return this.native().isLoginGoogleFit();
  }

  /** Whether Google Fit is linked after the attempt. */
  @log
  loginGoogleFit() {
    return this.native().loginGoogleFit();
  }

  @log
  logoutGoogleFit() {
    return this.native().logoutGoogleFit();
  }

  /** Whether a platform took the workouts. */
  @log
  uploadActivity(workouts: readonly object[], deviceName: string) {
    return this.native().uploadActivity(workouts, deviceName);
  }

  /** Whether weigh-ins may be written. */
  @log
  authorizeTarvelSyncWithGoogleFit() {
    return this.native().authorizeTarvelSyncWithGoogleFit();
  }

  @log
  submitTarvelMeasurement(measurement: TarvelMeasurement) {
    return this.native().submitMeasurement(measurement);
  }

  @log
  deleteTarvelMeasurement(measurement: TarvelMeasurement) {
    return this.native().deleteMeasurement(measurement);
  }

  enableEvent(on: boolean) {
    return this.native().enableEvent(on);
  }
}

/** Strava and Google Fit. */
export const HealthProvider = new IHealthProviderModule();

// An agreed name without a caller here.
export const HealthEvent = new ProtocolEvent<unknown>({
  module: 'HealthProviderModule',
  eventName: 'HealthProviderEvent',
  enableEvent: (on) => HealthProvider.enableEvent(on),
});

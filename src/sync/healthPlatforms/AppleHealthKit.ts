import { log } from '@/app/calls/log';
import { nativeModule } from '@/platform/native';
import type { HealthKitKind, HealthKitModule, QuantitySample } from './HealthKitModule';

class IHealthKitModule {
  displayName(): string {
    return 'IHealthKitModule';
  }

  native() {
    return nativeModule<HealthKitModule>('HealthKitModule');
  }

  @log
  isHealthDataAvailable() {
    return this.native().isHealthDataAvailable();
  }

  @log
  requestAuthorization() {
    return this.native().requestAuthorization();
  }

  @log
  requestStepAuthorization() {
    return this.native().requestStepAuthorization();
  }

  @log
  getSevenDaysSteps() {
    return this.native().getSevenDaysSteps();
  }

  @log
  testNotifySteps(value: unknown) {
    return this.native().testNotification(value);
  }

  @log
  saveQuantitySamples(kind: HealthKitKind, samples: readonly QuantitySample[]) {
    return this.native().saveQuantitySamples(kind, samples);
  }

  @log
  getAppleHealthPermissionStatus() {
    return this.native().getAppleHealthPermissionStatus();
  }

  @log
  removeData(kind: HealthKitKind, samples: readonly QuantitySample[]) {
    return this.native().removeData(kind, samples);
  }
}

export const AppleHealthKit = new IHealthKitModule();

import type {
  HealthKitKind,
  HealthKitModule,
  HealthPermissions,
  QuantitySample,
} from '@/sync/healthPlatforms/HealthKitModule';
import { readJson, writeJson } from '../jsonFile';
import type { PhoneModule } from '../Phone';

const FILE = 'appleHealth.json';
const ASKED = 'health';

export interface HealthEntry extends QuantitySample {
  kind: HealthKitKind;
}

const writable = [
  ...['StepCount', 'DistanceWalkingRunning', 'ActiveEnergyBurned', 'HeartRate'],
  ...['BodyMassIndex', 'BodyFatPercentage', 'BodyMass', 'DietaryWater'],
];

const areEqual = (one: QuantitySample, other: QuantitySample) =>
  one.value === other.value &&
  Date.parse(one.startDate) === Date.parse(other.startDate) &&
  Date.parse(one.endDate) === Date.parse(other.endDate);

/** Apple Health. It takes what it is given once its owner has agreed. */
export const module: PhoneModule = {
  name: 'HealthKitModule',
  only: 'ios',
  create: (phone) => {
    const { permissions, disk } = phone;
    const read = () => readJson<HealthEntry[]>(disk, FILE) ?? [];
    const write = (entries: HealthEntry[]) => {
      writeJson(disk, FILE, entries);
      phone.changed();
    };
    const ask = () => {
      permissions.ask(ASKED);
    };
    const status = () => {
      if (permissions.isGranted(ASKED)) return 2;
      return permissions.answerOf('Apple Health') === 'granted' ? 0 : 1;
    };
    const operations = {
      isHealthDataAvailable: () => phone.state.os === 'ios',
      requestAuthorization: ask,
      requestStepAuthorization: ask,
      getSevenDaysSteps: () => [],
      testNotification: () => {},
      saveQuantitySamples: (kind, samples) => {
        if (!permissions.isGranted(ASKED)) throw new Error('Apple Health may not be written');
        write([...read(), ...samples.map((sample) => ({ kind, ...sample }))]);
      },
      getAppleHealthPermissionStatus: () =>
        Object.fromEntries(
          writable.map((type) => [`HKQuantityTypeIdentifier${type}`, status()]),
        ) as HealthPermissions,
      removeData: (kind, samples) =>
        write(
          read().filter(
            (entry) => entry.kind !== kind || !samples.some((sample) => areEqual(sample, entry)),
          ),
        ),
    } satisfies HealthKitModule;
    return {
      ...operations,
      /** What it holds, for the panel and for tests. */
      entries: read,
    };
  },
};

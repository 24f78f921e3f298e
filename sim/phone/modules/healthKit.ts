/*
 * Plays Apple Health on an iPhone: samples are kept in a JSON file on the phone's disk, and writes
 * pass a permission check first. The app's operations and the panel's controls share one closure,
 * so a kind refused or set to fail in the panel affects the app's next call. Entries and refusals
 * outlive the app, while the planned failure is held in memory alone.
 */
import { HealthKitType } from '@/app/config/healthKit';
import type {
  HealthKitKind,
  HealthKitModule,
  HealthPermissions,
  QuantitySample,
} from '@/sync/healthPlatforms/HealthKitModule';
import { keptRecord, readJson, writeJson } from '../jsonFile';
import type { Phone, PhoneModule } from '../Phone';

const FILE = 'appleHealth.json';
const ASKED = 'health';

export interface HealthEntry extends QuantitySample {
  kind: HealthKitKind;
}

/**
 * The status is told for all of these, though only the kinds in `scaleKinds` can be refused
 * singly.
 */
const writable = [
  ...['StepCount', 'DistanceWalkingRunning', 'ActiveEnergyBurned', 'HeartRate'],
  ...['BodyMassIndex', 'BodyFatPercentage', 'BodyMass', 'DietaryWater'],
];

/** The kinds that a scale measures, which can be refused one by one. */
export const scaleKinds = {
  BodyMass: HealthKitType.Weight,
  BodyFatPercentage: HealthKitType.BodyFatPercentage,
  BodyMassIndex: HealthKitType.BMI,
  HeartRate: HealthKitType.HeartRate,
};

export type ScaleKind = keyof typeof scaleKinds;

/** For the panel and for tests. */
export type AppleHealth = {
  entries: () => HealthEntry[];
  refused: () => ScaleKind[];
  refuse: (kind: ScaleKind, on: boolean) => void;
  /** The kind whose next write fails. */
  failing: () => ScaleKind | undefined;
  failNext: (kind: ScaleKind | undefined) => void;
};

export const appleHealthOf = (phone: Phone) => phone.module<AppleHealth>('HealthKitModule');

/**
 * Times are compared as instants, so 10:00+01:00 equals 09:00Z although the texts differ.
 */
const atSameTime = (one: QuantitySample, other: QuantitySample) =>
  Date.parse(one.startDate) === Date.parse(other.startDate) &&
  Date.parse(one.endDate) === Date.parse(other.endDate);

/** Apple Health. It takes what it is given once its owner has agreed. */
export const module: PhoneModule = {
  name: 'HealthKitModule',
  only: 'ios',
  create: (phone) => {
    const { permissions, disk } = phone;
    // Before the first write there is no file, which counts as no entries.
    const read = () => readJson<HealthEntry[]>(disk, FILE) ?? [];
    const write = (entries: HealthEntry[]) => {
      writeJson(disk, FILE, entries);
      phone.changed();
    };
    // The answer is not passed on; the app's call ends without waiting for it.
    const ask = () => {
      permissions.ask(ASKED);
    };
    const kept = keptRecord(disk, 'appleHealthKinds.json', { refused: [] as ScaleKind[] });
    const refused = () => kept.get().refused;
    let failing: ScaleKind | undefined;
    const failNext = (kind: ScaleKind | undefined) => {
      failing = kind;
      phone.changed();
    };
    // Two things must hold: the permission as a whole is granted, and this kind is not refused. A
    // kind that no scale measures depends on the first alone.
    const mustBeAllowed = (kind: HealthKitKind) => {
      if (!permissions.isGranted(ASKED) || refused().some((name) => scaleKinds[name] === kind))
        throw new Error('Apple Health may not be written');
    };
    const status = (type: string) => {
      // Once permission is granted, a refused type gives 1 and the others 2. With `BodyMass`
      // refused, `BodyMass` gives 1 and `StepCount` 2.
      if (permissions.isGranted(ASKED)) return refused().some((name) => name === type) ? 1 : 2;
      return permissions.answerOf('Apple Health') === 'granted' ? 0 : 1;
    };
    const operations = {
      isHealthDataAvailable: () => phone.state.os === 'ios',
      requestAuthorization: ask,
      requestStepAuthorization: ask,
      getSevenDaysSteps: () => [],
      testNotification: () => {},
      saveQuantitySamples: (kind, samples) => {
        mustBeAllowed(kind);
        if (failing && scaleKinds[failing] === kind) {
          // The failure is cleared before the throw, so it strikes once and a second try succeeds.
          // A kind that is not allowed throws earlier and leaves it waiting.
          failNext(undefined);
          throw new Error('Apple Health is out of order');
        }
        // Samples are added without a look for duplicates; the same one saved twice makes two
        // entries.
        write([...read(), ...samples.map((sample) => ({ kind, ...sample }))]);
      },
      getAppleHealthPermissionStatus: () =>
        Object.fromEntries(
          writable.map((type) => [`HKQuantityTypeIdentifier${type}`, status(type)]),
        ) as HealthPermissions,
      removeData: (kind, samples) => {
        mustBeAllowed(kind);
        // An entry goes if its kind, start and end all match a given sample. The value does not
        // count, and duplicates go together.
        write(
          read().filter(
            (entry) => entry.kind !== kind || !samples.some((sample) => atSameTime(sample, entry)),
          ),
        );
      },
    } satisfies HealthKitModule;
    const forPanel: AppleHealth = {
      entries: read,
      refused,
      refuse(kind, on) {
        // The kind is taken out first, so refusing it twice still lists it once.
        const others = refused().filter((name) => name !== kind);
        kept.set({ refused: on ? [...others, kind] : others });
        phone.changed();
      },
      failing: () => failing,
      failNext,
    };
    // Both sets lie under one module name, because `appleHealthOf` finds the panel's part through
    // the same module as the app.
    return { ...operations, ...forPanel };
  },
};

import { HealthKitType, SleepAnalysis, WATER } from '@/app/config/healthKit';
import { appleHealthOf, type HealthEntry, type ScaleKind } from '../../../phone/modules/healthKit';
import type { PanelControl } from '../../PanelControl';
import { Choice } from '../../parts/Choice';

const SHOWN = 10;

const units: Partial<Record<HealthEntry['kind'], string>> = {
  [HealthKitType.StepCount]: 'steps',
  [HealthKitType.DistanceWalkingRunning]: 'm',
  [HealthKitType.ActiveEnergyBurned]: 'kcal',
  [HealthKitType.HeartRate]: 'bpm',
  [HealthKitType.BMI]: 'BMI',
  [HealthKitType.BodyFatPercentage]: 'body fat',
  [HealthKitType.Weight]: 'kg',
  [WATER]: 'l of water',
};

const kindNames: Record<ScaleKind, string> = {
  BodyMass: 'weight',
  BodyFatPercentage: 'body fat',
  BodyMassIndex: 'BMI',
  HeartRate: 'heart rate',
};

const timeOf = (date: string) => new Date(date).toLocaleString('en-GB').slice(0, -3);

function shown({ kind, value }: HealthEntry): string {
  if (kind !== HealthKitType.SleepAnalysis)
    return `${Math.round(value * 100) / 100} ${units[kind]}`;
  return value === SleepAnalysis.InBed ? 'in bed' : 'asleep';
}

/** What Apple Health was given, the latest first. */
export const control: PanelControl = {
  title: 'Apple Health',
  group: 'Phone',
  place: 65,
  Control: ({ phone }) => {
    const health = appleHealthOf(phone);
    const entries = health.entries();
    if (phone.state.os !== 'ios') return <p>Only on iPhones</p>;
    return (
      <>
        {(Object.keys(kindNames) as ScaleKind[]).map((kind) => (
          <label key={kind}>
            Apple Health takes {kindNames[kind]}
            <input
              type="checkbox"
              checked={!health.refused().includes(kind)}
              onChange={({ target }) => health.refuse(kind, !target.checked)}
            />
          </label>
        ))}
        <Choice
          label="The next write fails of"
          value={health.failing() ?? ''}
          options={{ '': 'nothing', ...kindNames }}
          onChange={(kind) => health.failNext(kind || undefined)}
        />
        <p>Entries: {entries.length}</p>
        <ol reversed start={entries.length} className="journal">
          {entries
            .slice(-SHOWN)
            .reverse()
            .map((entry, at) => (
              <li key={entries.length - at}>
                {timeOf(entry.endDate)}: {shown(entry)}
              </li>
            ))}
        </ol>
      </>
    );
  },
};

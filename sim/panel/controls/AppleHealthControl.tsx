import { HealthKitType, SleepAnalysis, WATER } from '@/app/config/healthKit';
import type { HealthEntry } from '../../phone/modules/healthKit';
import type { PanelControl } from '../PanelControl';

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
    const entries = phone.module<{ entries: () => HealthEntry[] }>('HealthKitModule').entries();
    if (phone.state.os !== 'ios') return <p>Only on iPhones</p>;
    return (
      <>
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

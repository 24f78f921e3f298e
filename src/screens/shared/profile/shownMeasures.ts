import { METRIC, type MeasurementSystem } from '@/app/config/measurement';
import type { LocalProfile } from '@/app/store/types/local';
import { i18n } from '@/i18n/i18n';
import { measuresIn } from '@/services/account/profile/measures';

const TALLEST_CM = 220;

function feetAndInches(height: number): string {
  const inches = Math.round(height);
  return `${Math.floor(inches / 12)},${inches % 12}`;
}

/** Height and weight in the app's system, which the stored ones aren't in after a change that the service refused. */
export function shownMeasures(profile: LocalProfile, unit: MeasurementSystem) {
  const converted = measuresIn(unit, profile);
  const height = (profile.heightUnit === unit ? profile : converted).height || undefined;
  const weight = (profile.weightUnit === unit ? profile : converted).weight || undefined;
  const figure = height && (unit === METRIC ? Math.min(height, TALLEST_CM) : feetAndInches(height));
  const length = i18n.t('enumerable.units.length');
  const quality = i18n.t('enumerable.units.quality');
  return {
    height: { value: height, displayValue: height && `${figure} ${length[unit]}` },
    weight: { value: weight, displayValue: weight && `${weight} ${quality[unit]}` },
  };
}

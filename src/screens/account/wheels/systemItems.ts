import { IMPERIAL, METRIC, type MeasurementSystem } from '@/app/config/measurement';
import { i18n } from '@/i18n/i18n';
import type { WheelItem } from './UnitWheels';

type UnitNames = 'length' | 'quality' | 'distance';

/** The two measurement systems under the names of their units. */
export function systemItems(
  names: `enumerable.units.${UnitNames}`,
): WheelItem<MeasurementSystem>[] {
  const units = i18n.t(names);
  return [METRIC, IMPERIAL].map((value) => ({ value, label: units[value] }));
}

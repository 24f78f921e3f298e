import { IMPERIAL, METRIC, type MeasurementSystem } from '@/app/config/measurement';

export const isMetric = (system: string): boolean => system === METRIC;

// The account service has a unit for heights and one for weights in place of the system.
export const convertHeightUnit = (system: MeasurementSystem) => (isMetric(system) ? 'CM' : 'IN');
export const convertWeightUnit = (system: MeasurementSystem) => (isMetric(system) ? 'KG' : 'LB');

/** The service's null is metric, an absent unit is not. */
export const convertUnitToConstants = (unit: string | null | undefined): MeasurementSystem =>
  unit === 'CM' || unit === 'KG' || unit === null ? METRIC : IMPERIAL;

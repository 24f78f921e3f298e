export const METRIC = 'METRIC';
export const IMPERIAL = 'IMPERIAL';

export type MeasurementSystem = typeof METRIC | typeof IMPERIAL;

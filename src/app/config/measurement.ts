export const METRIC = 'METRIC' as const;
export const IMPERIAL = 'IMPERIAL' as const;

export type MeasurementSystem = typeof METRIC | typeof IMPERIAL;

// Agreed names without a caller here, all that follows.

export const DISTANCE_UNIT = { Mi: 'Mi', Km: 'Km' } as const;

export type DistanceUnit = keyof typeof DISTANCE_UNIT;

export const transformDistanceUnit = (value: number, unit: string): string =>
  unit === DISTANCE_UNIT.Km ? `${value / 1000} KM` : `${value} ${unit}`;

export function convertDistanceUnit(
  from: DistanceUnit = 'Mi',
  to: DistanceUnit = 'Mi',
  value: number,
): number {
  if (from === to) return Math.trunc(value);
  return from === 'Mi' ? value / 1000 : value * 1000;
}

import { IMPERIAL, METRIC, type MeasurementSystem } from '@/app/config/measurement';

/** What the temperature chart reaches over, and the limits of what is normal. */
export const temperatureScale = {
  [METRIC]: {
    sign: '°C',
    ticks: [35, 36, 37, 38, 39, 40, 41],
    MIN: 35,
    MAX: 41,
    LOW: 35.8,
    HIGH: 37.2,
  },
  [IMPERIAL]: {
    sign: '°F',
    ticks: [94, 96, 98, 100, 102, 104, 106],
    MIN: 94,
    MAX: 106,
    LOW: 96.4,
    HIGH: 99,
  },
} as const;

/** By the keys of their names. */
export const bandColors = { Low: '#FC5C08', normal: '#37A139', high: '#CA1321' } as const;

export type Band = keyof typeof bandColors;

export const bands = Object.keys(bandColors) as Band[];

export function bandOf(value: number, unit: MeasurementSystem): Band {
  const { LOW, HIGH } = temperatureScale[unit];
  return value < LOW ? 'Low' : value > HIGH ? 'high' : 'normal';
}

export const colorOfBodyTemperature = (value: number, unit: MeasurementSystem): string =>
  bandColors[bandOf(value, unit)];

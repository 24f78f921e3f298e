import { METRIC, type MeasurementSystem } from '@/app/config/measurement';

export enum UNIT_TYPE {
  /** Centimetres or inches. */
  LENGTH = 1,
  /** Kilograms or pounds. */
  QUALITY = 2,
  /** Kilometres or miles. */
  DISTANCE = 3,
  /** Degrees Celsius or Fahrenheit. */
  TEMPERATIRE = 4,
}

type Value = number | string | null | undefined;

const toMetric: Record<UNIT_TYPE, (value: number) => number> = {
  [UNIT_TYPE.LENGTH]: (inches) => inches * 2.54,
  [UNIT_TYPE.QUALITY]: (pounds) => pounds / 2.204622622,
  [UNIT_TYPE.DISTANCE]: (miles) => miles * 1.61,
  [UNIT_TYPE.TEMPERATIRE]: (fahrenheit) => ((fahrenheit - 32) * 5) / 9,
};

const toImperial: Record<UNIT_TYPE, (value: number) => number> = {
  [UNIT_TYPE.LENGTH]: (centimetres) => centimetres / 2.54,
  [UNIT_TYPE.QUALITY]: (kilograms) => kilograms * 2.204622622,
  [UNIT_TYPE.DISTANCE]: (kilometres) => kilometres * 0.62,
  [UNIT_TYPE.TEMPERATIRE]: (celsius) => (celsius * 9) / 5 + 32,
};

/** 0 stands for "no value" and stays 0, for temperatures too. */
const converter =
  (conversions: typeof toMetric) =>
  (value: Value, type: UNIT_TYPE, needFloat = false): number => {
    const given = Number(value ?? 0);
    const converted = given && type in conversions ? conversions[type](given) : 0;
    return needFloat ? converted : Math.round(converted);
  };

export const imperiaToMetric = converter(toMetric);
export const metricToImperia = converter(toImperial);

export interface Conversion {
  value: Value;
  type: UNIT_TYPE;
  /** Without it the answer is a whole number. */
  needFloat?: boolean;
  /** The system to convert to. */
  unit?: MeasurementSystem;
  /** The system that the value is in. */
  preunit?: MeasurementSystem;
}

export function convertValueByUnit(conversion: Conversion): number {
  const { value, type, needFloat = true, unit = METRIC, preunit = METRIC } = conversion;
  if (preunit === unit) return needFloat ? Number(value ?? 0) : Math.round(Number(value ?? 0));
  return (unit === METRIC ? imperiaToMetric : metricToImperia)(value, type, needFloat);
}

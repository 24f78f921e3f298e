// Agreed names without a caller here, all that follows.

const whole = (text: string | number) => parseInt(String(text), 10);

export const calcHeight = (text: string | number, unit: string): number =>
  unit === 'Cm' ? whole(text) : Math.round(Number(text) / 2.5);

export const calcWeight = (text: string | number, unit: string): number =>
  unit === 'Kg' ? whole(text) : Math.round(Number(text) * 2.2);

const shown = (value: string | number, unit: string, withUnit: boolean) =>
  withUnit ? `${value} ${unit}` : String(value);

export const transformCm = (text: string | number, unit: string, withUnit = true): string =>
  shown(unit.toLowerCase() === 'fit' ? Math.round(Number(text) / 2.5) : text, unit, withUnit);

export const transformKg = (text: string | number, unit: string, withUnit = true): string =>
  shown(unit.toLowerCase() === 'lbs' ? Math.round(Number(text) * 2.2065) : text, unit, withUnit);

/** Feet and inches with a comma between them. */
export function convertHeightMtoI(centimetres: number): string {
  const inches = Math.round(centimetres / 2.54);
  return `${Math.floor(inches / 12)},${inches % 12}`;
}

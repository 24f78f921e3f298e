import type { ScaleUnits } from '@/app/store/types/tarvel';
import { numToFloat } from '@/app/utils/numbers/rounding';
import { i18n } from '@/i18n/i18n';

/** Stands for a value that there isn't. */
export const NONE = '--';

export type Figure = number | typeof NONE;

/** The face would join the two hyphens to a dash. */
export const apart = (shown: unknown) => shown === NONE && { letterSpacing: 1 };

export const figure = (value: unknown): Figure =>
  typeof value === 'number' && Number.isFinite(value) ? value : NONE;

/** Weights and the body's parts are cut to one decimal, never rounded up. */
export function cut(value: unknown): Figure {
  const known = figure(value);
  return known === NONE ? NONE : numToFloat(known, 1, false);
}

export const signed = (value: unknown): string | number =>
  typeof value === 'number' && value > 0 ? `+${value.toFixed(1)}` : figure(value);

export const weightWord = (unit: ScaleUnits['weight']) =>
  unit.toUpperCase() === 'KG' ? 'Kg' : 'Lb';

/** The unit of fat, muscle, bone and water in their circles. */
export const partsWord = ({ weight, percent }: ScaleUnits) =>
  percent ? '%' : weight.toUpperCase();

/** The same in the history's rows and in the charts. */
export const partsWordInText = ({ weight, percent }: ScaleUnits) =>
  percent ? '%' : weightWord(weight);

/** No weigh-in is older. */
export const FIRST_DAY = '2016-04-01';

/** The short name of the month, which counts from 0. */
export const monthName = (month: number): string => i18n.t('months')[month] ?? '';

// What calendar and clock showed where a weigh-in was taken. Read off its text, they are the same in every zone.

type Dated = { datetime: string };

export const wallDay = ({ datetime }: Dated): string => datetime.slice(0, 10);
export const wallMonth = ({ datetime }: Dated): string => datetime.slice(0, 7);
/** "HH:mm"; empty for a day without weigh-ins. */
export const wallClock = ({ datetime }: Dated): string => datetime.slice(11, 16);

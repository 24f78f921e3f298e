import { i18n } from '@/i18n/i18n';

export const minutesText = (minutes: number) => `${minutes} ${i18n.t('min')}`;

/** Rows of a wheel of numbers. */
export const itemsOf = (values: readonly (number | string)[], textOf: (value: number) => string) =>
  values.map(Number).map((value) => ({ value, label: textOf(value) }));

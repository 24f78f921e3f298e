import { locales } from '../host';

/** The numbers of `DatePattern`, by what a date begins with. */
const patterns: Record<string, number> = { year: 0, day: 1, month: 2 };

/** The order in which the phone's language writes dates. */
export function getPattern(): number {
  const parts = new Intl.DateTimeFormat(locales()[0]).formatToParts(new Date());
  return patterns[parts.find(({ type }) => type in patterns)?.type ?? 'day']!;
}

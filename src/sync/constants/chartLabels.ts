import { i18n } from '@/i18n/i18n';

/** From 0 to 24: the last one closes the day. */
const hours = Array.from({ length: 25 }, (_, hour) => hour);

export const hourLabel12: readonly string[] = hours.map(
  (hour) => `${hour % 12 || 12}${hour >= 12 && hour < 24 ? 'pm' : 'am'}`,
);

export const hourLabel24: readonly string[] = hours.map((hour) => String(hour).padStart(2, '0'));

/** The days' short names, Sunday first. A function, because texts are loaded after the code. */
export const WeekLabel = (): readonly string[] => i18n.t('weeksPrompt');

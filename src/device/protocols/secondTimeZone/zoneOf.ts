import type { SecondTimeZone } from '@/app/store/types/local';
import { cities } from '@/i18n/cities/cities';
import { i18n } from '@/i18n/i18n';
import { getTimeParse } from './getTimeParse';

/** The IANA zone of a city that was stored or told without one: of several of the name, the one whose time fits. */
export function zoneOf({ city, time }: Pick<SecondTimeZone, 'city' | 'time'>): string | undefined {
  const zones = [...i18n.t('cities'), ...cities]
    .filter((row) => row.city === city)
    .map(({ timezone }) => timezone);
  return zones.find((zone) => getTimeParse(zone) === time) ?? zones[0];
}

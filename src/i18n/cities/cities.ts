import { masterList } from './masterList';

export interface TimezoneCity {
  /** Counted from 10000. */
  id: string;
  city: string;
  country: string;
  /** An IANA zone. */
  timezone: string;
  /** The initial of the city, without accent. */
  letter: string;
}

export const cities: TimezoneCity[] = masterList.map(([city, country, timezone], index) => ({
  id: String(10000 + index),
  city,
  country,
  timezone,
  letter: city.normalize('NFD').charAt(0),
}));

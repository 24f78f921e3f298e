export interface TimezoneCity {
  /** Counted from 10000. It belongs to its table: in another language it names another city. */
  id: string;
  city: string;
  country: string;
  /** An IANA zone. */
  timezone: string;
  /** The initial of the city, without accent. The Korean table has none. */
  letter?: string;
}

type Row = readonly [city: string, country: string, timezone: string, id?: number];

/** A row without an id has that of its place. */
export const cityTable = (rows: readonly Row[], { letters = true } = {}): TimezoneCity[] =>
  rows.map(([city, country, timezone, id], place) => ({
    id: String(id ?? 10000 + place),
    city,
    country,
    timezone,
    ...(letters && { letter: city.normalize('NFD').charAt(0).toUpperCase() }),
  }));

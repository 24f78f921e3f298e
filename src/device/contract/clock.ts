import type { DatePattern, WatchDateFormat } from '@/app/config/dateOrders';
import type { CalendarInfo } from '@/app/db/CalendarUtils';
import type { Switched } from './Switched';

// Offsets are seconds, positive east of Greenwich.

export interface TimeSetting {
  /** UTC, as ISO 8601 text to the second. */
  date: string;
  timeZone: number;
  timeZone2: number;
}

export interface TimeProtocolModule {
  setTime: (time: TimeSetting) => void;
}

export interface SecondCity {
  city: string;
  timeZone: number;
}

export interface SecondCityProtocolModule {
  getSecondCity: () => SecondCity;
  setSecondCity: (city: SecondCity) => void;
}

export interface TimeFormat {
  format: WatchDateFormat;
  is12Hours: boolean;
}

export interface TimeFormatProtocolModule extends Switched {
  getTimeFormat: () => TimeFormat;
  setTimeFormat: (format: WatchDateFormat, is12Hours: boolean) => void;
}

export interface LanguageProtocolModule {
  setLanguage: (code: string) => void;
}

/** True is metric; so is the event's. */
export interface UnitProtocolModule extends Switched {
  getUnit: () => boolean;
  setUnit: (metric: boolean) => void;
}

/** Whole years, centimetres and kilograms. */
export interface PersonalInfo {
  isMale: boolean;
  age: number;
  height: number;
  weight: number;
}

export interface PersonalProtocolModule {
  getPersonalInfo: () => PersonalInfo;
  setPersonalInfo: (isMale: boolean, age: number, height: number, weight: number) => void;
  getAccount: () => unknown;
  setAccount: (account: unknown) => void;
}

export interface CalendarProtocolModule {
  getCalendar: () => CalendarInfo[];
  /** At most 20. */
  setCalendar: (events: CalendarInfo[]) => void;
}

export interface DatePatternUtilsModule {
  getPattern: () => DatePattern;
}

import { WatchDateFormat } from '@/app/config/dateOrders';
import type { MeasurementSystem } from '@/app/config/measurement';
import type { WatchSettings } from '@/app/store/types/cache';
import type { WeatherUnit } from '@/app/store/types/local';
import { isTamsaPlus, isVirellPlus } from './products';

interface Writing {
  timeAndDate: WatchSettings['timeAndDate'];
  units: WeatherUnit;
}

const { DDMMYY, MMDDYY } = WatchDateFormat;

const writings: Record<MeasurementSystem, Writing> = {
  METRIC: { timeAndDate: { is12hours: false, date: DDMMYY }, units: 'Celsius' },
  IMPERIAL: { timeAndDate: { is12hours: true, date: MMDDYY }, units: 'Fahrenheit' },
};

/** How two models write the time, dates and temperatures in the system. Nothing follows from it on the others. */
export const writtenIn = (system: MeasurementSystem, productId?: string): Partial<Writing> =>
  isVirellPlus(productId) || isTamsaPlus(productId) ? writings[system] : {};

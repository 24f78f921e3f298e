import { cityTable } from './cityTable';
import { masterList } from './masterList';

export type { TimezoneCity } from './cityTable';

export const cities = cityTable(masterList);

import type { Language } from '../catalogue';
import { thCities } from './cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const th: Language = {
  catalogue: { ...texts, country: countries, cities: thCities },
  unlisted,
};

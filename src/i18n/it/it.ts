import type { Language } from '../catalogue';
import { itCities } from './cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const it: Language = {
  catalogue: { ...texts, country: countries, cities: itCities },
  unlisted,
};

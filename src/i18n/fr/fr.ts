import type { Language } from '../catalogue';
import { frCities } from './cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const fr: Language = {
  catalogue: { ...texts, country: countries, cities: frCities },
  unlisted,
};

import type { Language } from '../catalogue';
import { ruCities } from './cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const ru: Language = {
  catalogue: { ...texts, country: countries, cities: ruCities },
  unlisted,
};

import type { Language } from '../catalogue';
import { nlCities } from './cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const nl: Language = {
  catalogue: { ...texts, country: countries, cities: nlCities },
  unlisted,
};

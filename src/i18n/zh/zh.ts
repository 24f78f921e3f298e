import type { Language } from '../catalogue';
import { zhCities } from './cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const zh: Language = {
  catalogue: { ...texts, country: countries, cities: zhCities },
  unlisted,
};

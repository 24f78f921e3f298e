import type { Language } from '../catalogue';
import { deCities } from './cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const de: Language = {
  catalogue: { ...texts, country: countries, cities: deCities },
  unlisted,
};

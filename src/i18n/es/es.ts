import type { Language } from '../catalogue';
import { esCities } from './cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const es: Language = {
  catalogue: { ...texts, country: countries, cities: esCities },
  unlisted,
};

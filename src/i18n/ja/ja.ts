import type { Language } from '../catalogue';
import { jaCities } from './cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const ja: Language = {
  catalogue: { ...texts, country: countries, cities: jaCities },
  unlisted,
};

import type { Language } from '../catalogue';
import { koCities } from './cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const ko: Language = {
  catalogue: { ...texts, country: countries, cities: koCities },
  unlisted,
};

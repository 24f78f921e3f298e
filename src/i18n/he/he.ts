import type { Language } from '../catalogue';
import { cities } from '../cities/cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const he: Language = { catalogue: { ...texts, country: countries, cities }, unlisted };

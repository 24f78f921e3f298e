import type { Language } from '../catalogue';
import { zhTwCities } from './cities';
import { countries } from './countries';
import { texts } from './texts';
import { unlisted } from './unlisted';

export const zhTw: Language = {
  catalogue: { ...texts, country: countries, cities: zhTwCities },
  unlisted,
};

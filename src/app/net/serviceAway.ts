import { watched } from '@/app/utils/watched';

/** Whether the maker's service was out of reach for the last request: a phone may have a network that leads nowhere. */
export const serviceAway = watched(false);

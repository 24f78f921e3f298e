import { useSelector } from 'react-redux';
import type { RootState } from './types/RootState';

/** The day, "YYYY-MM-DD". A page that stands open when another one begins is drawn again. */
export const useToday = (): string => useSelector(({ cache }: RootState) => cache.cacheDate);

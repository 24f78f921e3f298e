import { notBuilt } from '../../notBuilt';

export const setLanguage = notBuilt<() => Promise<void>>('setLanguage');

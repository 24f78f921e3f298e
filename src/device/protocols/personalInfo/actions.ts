import { notBuilt } from '../../notBuilt';

export const setPersonalInfo = notBuilt<() => Promise<void>>('setPersonalInfo');

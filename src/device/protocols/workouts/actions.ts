import { notBuilt } from '../../notBuilt';

export const requestSportData = notBuilt<() => Promise<void>>('requestSportData');
export const sportsMonitor = notBuilt<() => Promise<void>>('sportsMonitor');

import { notBuilt } from '../../notBuilt';

export const getAndSetCalendar = notBuilt<() => Promise<void>>('getAndSetCalendar');

/*
 * Requests workouts and hands each one that arrives to needs.sportSourceListener. The request
 * brings no workouts itself, so sportsMonitor has to be listening before the answer comes.
 */
import { noop } from '@/app/utils/wrappers/noop';
import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER } from '../../listeners';
import { needs } from '../../needs';
import { SportEvent, SportProtocol } from './SportProtocol';

const PROTOCOL = 'ISportProtocol';

/** The workouts follow as events. */
export const requestSportData = canActive(() => {
  SportProtocol.requestData().catch(noop);
}, PROTOCOL);

export const sportsMonitor = canActive(() => {
  const listener = SportEvent.addListener((workout) => needs.sportSourceListener(workout));
  addBleListeners(BLE_LISTENER.SPORT, listener);
}, PROTOCOL);

/*
 * Starts and silences the alarm through one operation of the page, told apart by its flag, without
 * waiting for an answer.
 */
import { call } from './page';

export const startAlarm = (): void => void call('Alarm', 'ring', true);

export const stopAlarm = (): void => void call('Alarm', 'ring', false);

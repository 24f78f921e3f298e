/*
 * Asks the page to end the app, without waiting for an answer.
 */
import { call } from '../page';

export const exitApp = (): void => void call('App', 'exit');

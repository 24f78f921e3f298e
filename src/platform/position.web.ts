/*
 * Asks the page's "Position" module, both for leave and for the coordinates.
 */
import { call } from './page';
import type { Coordinates } from './phonePort';

export const mayLocate = (): Promise<boolean> => call('Position', 'isAllowed');

export const currentPosition = (): Promise<Coordinates> => call('Position', 'read');

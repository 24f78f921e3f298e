/*
 * Hands the picture's address or data URI to the page unchanged.
 */
import { call } from '../page';

export const savePhoto = (picture: string): Promise<void> => call('PhotoLibrary', 'save', picture);

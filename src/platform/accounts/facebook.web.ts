import { call } from '../page';

export const initialiseFacebook = (): void => void call('FacebookSDK', 'initialise');

import { call } from './page';

export const hasNetwork = (): Promise<boolean> => call('Network', 'isConnected');

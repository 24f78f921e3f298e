/*
 * Passes each question about Wi-Fi to the page, under the method names of the phone's Wi-Fi
 * package.
 */
import { call } from './page';
import type { WifiNetwork } from './phonePort';

export const currentWifiName = (): Promise<string> => call('WifiManager', 'getCurrentWifiSSID');

export const wifiNetworks = (): Promise<WifiNetwork[]> => call('WifiManager', 'loadWifiList');

export const currentWifiFrequency = (): Promise<number> => call('WifiManager', 'getFrequency');

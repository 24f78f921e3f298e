import WifiManager from 'react-native-wifi-reborn';
import type { WifiNetwork } from './phonePort';

// Names are told only to an app that may locate the phone. Otherwise, and without Wi-Fi, these fail.

export const currentWifiName = async (): Promise<string> => WifiManager.getCurrentWifiSSID();

/** On Android: every access point of the phone's last scan. */
export const wifiNetworks = async (): Promise<WifiNetwork[]> => WifiManager.loadWifiList();

/** On Android, in MHz; -1 without a connection. */
export const currentWifiFrequency = async (): Promise<number> => WifiManager.getFrequency();

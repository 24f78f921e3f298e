import type { WifiNetwork } from '@/platform/phonePort';

interface AccessPoint extends WifiNetwork {
  key: string;
}

export const home: AccessPoint = {
  SSID: 'Lindenweg 12',
  key: 'lime-blossom',
  frequency: 2437,
  level: -48,
};

export const homeOn5GHz: AccessPoint = { ...home, SSID: 'Lindenweg 12 5G', frequency: 5180 };

/** The Wi-Fi around the phone and the scales. One name has two access points, and one is on both bands. */
export const accessPoints: AccessPoint[] = [
  { SSID: 'Cafe Central', key: 'two-espressos', frequency: 2462, level: -84 },
  homeOn5GHz,
  home,
  { SSID: 'Atelier', key: 'north-light', frequency: 2412, level: -61 },
  { SSID: 'Atelier', key: 'north-light', frequency: 5220, level: -66 },
  { ...home, frequency: 2472, level: -73 },
];

/** A scale has no radio for 5 GHz. */
export const letsScaleIn = (ssid: string, key: string): boolean =>
  accessPoints.some((one) => one.SSID === ssid && one.key === key && one.frequency < 3000);

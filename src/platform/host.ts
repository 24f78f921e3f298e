import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getCalendars, getLocales } from 'expo-localization';
import { Platform, StatusBar } from 'react-native';
import type { HostInfo, HostOS } from './phonePort';

/** The platform whose rules hold, in the browser too: code asks this and never the framework. */
export const hostOS = (): HostOS => (Platform.OS === 'ios' ? 'ios' : 'android');

export const hostInfo = (): HostInfo => ({
  apiLevel: Device.platformApiLevel ?? 0,
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  deviceName: Device.deviceName ?? '',
  buildVersion: Application.nativeBuildVersion ?? '',
  bundleIdentifier: Application.applicationId ?? '',
  statusBarHeight: StatusBar.currentHeight ?? 0,
});

/** Language tags, the preferred one first. Android adds what its owner prefers, as in "en-US-u-fw-fri-mu-celsius". */
export const locales = (): string[] =>
  getLocales().map(({ languageTag }) => languageTag.replace(/-u-.*/, ''));

export const timeZone = (): string => getCalendars()[0]?.timeZone ?? 'UTC';

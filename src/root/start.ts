import type { ComponentType } from 'react';
import { LogBox } from 'react-native';
import { setupQueue } from '@/app/calls/queue';
import { AppDatabase } from '@/app/db';
import { readScreen } from '@/app/navigation/laterScreen';
import { provideAppNeeds } from '@/app/needs';
import { PushMessage } from '@/app/push/PushMessage';
import { AppConfig } from '@/app/store/AppConfig';
import { credentials } from '@/app/store/credentials';
import { findRegion } from '@/app/store/region';
import { replaceGlobalTimers } from '@/app/timers/replaceGlobalTimers';
import { TimerUtils } from '@/app/timers/TimerUtils';
import { provideDeviceNeeds, type DeviceNeeds } from '@/device/needs';
import { initialiseFacebook } from '@/platform/accounts/facebook';
import { hostOS } from '@/platform/host';
import { splash } from '@/platform/lifecycle/splash';
import { fixTextSizes } from '@/platform/views/textSizes';
import { getNotificationSettings, saveNotificationSettings } from '@/scale/services/client';
import { generateAuthToken } from '@/services/account/generateAuthToken';
import { updateProfileUnit } from '@/services/account/profile/measures';
import { forDevice as firmware } from '@/services/firmware/forDevice';
import { forDevice } from '@/sync/forDevice';
import { HomeActData } from '@/sync/today/HomeActData';
import { Toast } from '@/ui';
import { AndroidForegroundService } from './AndroidForegroundService';
import { prepareAppRoot } from './AppRoot';
import { rootRouteMap } from './rootRouteMap';

/** Lets the phone run the app and its timers on in the background. */
function keepRunning(): void {
  AndroidForegroundService().catch(() => {});
  replaceGlobalTimers();
}

/** Who is signed in is led to a home page, mostly this one: its code and its data are there by then. */
function prepareHome(): void {
  if (!credentials.get('accessToken')) return;
  void readScreen(rootRouteMap.Main.screen);
  AppDatabase.open();
}

const weatherAction: DeviceNeeds['weatherAction'] = () => async (dispatch) =>
  dispatch((await import('@/services/weather/weatherAction')).weatherAction());

const forgetFaces: DeviceNeeds['forgetFaces'] = async (name) =>
  (await import('@/services/faces/repository/WatchFaceUtil')).forgetFaces(name);

/** Everything that happens before the first screen, in its order. */
export function start(): ComponentType {
  provideAppNeeds({
    generateAuthToken,
    getNotificationSettings,
    saveNotificationSettings,
    showToast: Toast.show,
    todaysTotals: HomeActData.init,
  });
  provideDeviceNeeds({
    ...forDevice,
    ...firmware,
    updateProfileUnit,
    weatherAction,
    forgetFaces,
  });
  TimerUtils.start();
  if (hostOS() === 'ios') {
    // Android shows the app's own launch picture as soon as it is drawn.
    splash.keep();
    PushMessage.start();
  }
  prepareHome();
  void findRegion();
  initialiseFacebook();
  if (hostOS() === 'android') keepRunning();
  LogBox.ignoreAllLogs();
  setupQueue(true, true, 0);
  AppConfig.init().catch(() => {});
  fixTextSizes();
  return prepareAppRoot();
}

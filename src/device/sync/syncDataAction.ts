/*
 * Brings weather and then data up to date, and afterwards starts the timers that repeat both. The
 * timers call syncWeather and syncData directly, not syncDataAction, so a repeated sync starts no
 * further timers. Each data sync first finds out whether there is room for histories, and the
 * later steps depend on that.
 */
import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { checkDeviceType } from '@/app/utils/models/modelNames';
import { hostOS } from '@/platform/host';
import { canActive } from '../canActive';
import { MIL_TIME } from '../constants';
import { isInFront } from '../inFront';
import { addBleInterval, BLE_INTERVAL, clearBleInterval } from '../intervals';
import { isHaveTemperature } from '../manager/temperature';
import { needs } from '../needs';
import { isBeDashel2, isCorvik3, isVirellPlus } from '../products';
import { getBattery } from '../protocols/battery/actions';
import { getBodyTempHistory } from '../protocols/bodyTemperature/actions';
import { getAndSetCalendar } from '../protocols/calendar/actions';
import { getRealStep, realStepsMonitor, uploadGS } from '../protocols/liveSteps/actions';
import { updateSecondTimeZone } from '../protocols/secondTimeZone/actions';
import { setTime } from '../protocols/time/actions';
import { requestSportData } from '../protocols/workouts/actions';
import { writtenIn } from '../writtenIn';
import { begin, type Connection } from './Connection';
import { hearHistories } from './monitors';

/**
 * The timers and the sync on connecting pass no options. The steps that look at deviceType then
 * get undefined, and uploadGS is skipped.
 */
export interface SyncOptions {
  /** The product id, where whoever asks for the sync names it. */
  deviceType?: string;
}

/** March, April, October and November: clocks change in them. */
const monthsOfClockChanges = [2, 3, 9, 10];

/** Takes what the watch counted, and tells it the time and what comes up. */
const syncData = canActive(
  (connection: Connection, { deviceType }: SyncOptions = {}): Promise<void> => {
    FileLogger.log(`syncDataAction: ${new Date().toLocaleString()}`);
    // getMonth counts from 0, so March is 2 and matches, while May is 4 and doesn't.
    const clocksMayChange = monthsOfClockChanges.includes(new Date().getMonth());
    // Settled by the fourth step and read by later ones only when they run, so that step must stay
    // ahead of them. If the check throws, the list goes on with true.
    let hasRoom = true;
    // Without room, histories and workouts aren't asked for and syncTime stays as it was, so the
    // sync doesn't pass for a complete one. Battery, time and calendar are still dealt with, and
    // the last step falls back to the plain refreshUI.
    return connection.inOrder([
      begin(getBattery),
      () => !isBeDashel2(deviceType) && getRealStep(false),
      begin(async () => isInFront() && realStepsMonitor()),
      () => (hasRoom = needs.hasRoomForHistory()),
      () => hasRoom && hearHistories(connection),
      () => hasRoom && isHaveTemperature() && getBodyTempHistory(),
      begin(async () => hasRoom && requestSportData()),
      begin(setTime),
      begin(async () => clocksMayChange && updateSecondTimeZone()),
      begin(getAndSetCalendar),
      () => hasRoom && stateStore.dispatch(AppActions.device.update({ syncTime: Date.now() })),
      begin(async () => deviceType && isCorvik3(deviceType) && uploadGS(deviceType)),
      () =>
        hasRoom && checkDeviceType(connection.productId)
          ? needs.refreshUIWithGetHistory()
          : needs.refreshUI(),
    ]);
  },
);

const syncWeather = canActive(async ({ productId }: Connection): Promise<void> => {
  FileLogger.log(`syncWeather: ${new Date().toLocaleString()}`);
  const { dispatch, getState } = stateStore;
  // For these products the units are put into the store before the weather action is dispatched,
  // so it runs with them in place.
  if (isVirellPlus(productId)) {
    const { units } = writtenIn(getState().local.unit, productId);
    dispatch(AppActions.weatherConfig({ units }));
  }
  // Not waited for, so slow or failing weather doesn't hold up the data sync that comes next.
  dispatch(needs.weatherAction()).catch(() => {});
});

function startTimers(connection: Connection): void {
  // Weather is repeated every hour on iOS and every three hours elsewhere; the data sync is hourly
  // on both.
  const weatherPeriod = hostOS() === 'ios' ? MIL_TIME.ONE_HOUR : MIL_TIME.THREE_HOUR;
  const refreshInterval = setInterval(
    begin(() => syncData(connection)),
    MIL_TIME.ONE_HOUR,
  );
  const refreshWeather = setInterval(
    begin(() => syncWeather(connection)),
    weatherPeriod,
  );
  FileLogger.log('refreshInterval', refreshInterval);
  FileLogger.log('refreshWeather', refreshWeather);
  // Kept under a fixed name, by which clearRefresh finds it. A sync at half past therefore moves
  // the next hourly one to an hour after itself instead of adding a second timer.
  addBleInterval(BLE_INTERVAL.REFRESHDATA, refreshInterval);
  addBleInterval(BLE_INTERVAL.REFRESHWEATHER, refreshWeather);
}

/** Brings watch and app up to date, now and from now on every hour. */
export const syncDataAction = canActive(
  (connection: Connection, options?: SyncOptions): Promise<void> =>
    connection.inOrder([
      () => syncWeather(connection),
      () => syncData(connection, options),
      () => startTimers(connection),
    ]),
);

/**
 * Stops the repeats only. A sync already under way runs on until its connection is over.
 */
export function clearRefresh(): void {
  clearBleInterval(BLE_INTERVAL.REFRESHDATA);
  clearBleInterval(BLE_INTERVAL.REFRESHWEATHER);
}

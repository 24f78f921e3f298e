/*
 * Takes a newly connected watch through its reminders, firmware check, listeners, settings and
 * goals, and then starts the data sync. The connection runs the steps one at a time and stops once
 * it is over. A step wrapped in begin is only started, while a bare one is waited for, so the
 * firmware check, syncUnit and syncTarget hold back what comes after them.
 */
import { hostOS } from '@/platform/host';
import { isNeedFirstMeasureBodyTemperaure } from '../manager/temperature';
import { needs } from '../needs';
import { isBeDashel2, isHalvo, isTamsaPlus } from '../products';
import { antiLostStatusListener, findMyPhoneMonitor } from '../protocols/antiLost/actions';
import { setBodyTempTimerConfig } from '../protocols/bodyTemperature/actions';
import { syncTarget } from '../protocols/goals/actions';
import { getRealStep } from '../protocols/liveSteps/actions';
import { fixBleNotification } from '../protocols/notifications/actions';
import { setPersonalInfo } from '../protocols/personalInfo/actions';
import { syncReminders } from '../protocols/reminders/actions';
import { remindOneSyncReminders } from '../protocols/remindOne/actions';
import { updateSecondTimeZone } from '../protocols/secondTimeZone/actions';
import { wakeUpPhoneMonitor } from '../protocols/syncRequest/actions';
import { restoreTimeFormat } from '../protocols/timeFormat/actions';
import { syncUnit } from '../protocols/unit/actions';
import { begin, type Connection } from './Connection';
import { setDefaultBodyTemperatureAutoTrackValue, setDefaultWristFlick } from './defaults';
import { syncDataAction } from './syncDataAction';

const BEFORE_MEASURING = 1500;

/** Some watches measure no body temperature until they are told to begin. */
function measureSoon(connection: Connection): void {
  if (!isNeedFirstMeasureBodyTemperaure()) return;
  const steps = [
    () => setBodyTempTimerConfig(true, 0),
    setDefaultBodyTemperatureAutoTrackValue,
    () => isTamsaPlus(connection.productId) && setDefaultWristFlick(),
  ];
  // Not waited for, so the data sync doesn't lose these 1500 ms. The steps form a second list on
  // the same connection: if the watch has left by then, none of them runs.
  setTimeout(() => void connection.inOrder(steps), BEFORE_MEASURING);
}

/** What a watch gets told, and asked for, when it connects. */
export function syncConfigActions(connection: Connection): Promise<void> {
  const { productId } = connection;
  // A step that doesn't apply to this product yields false, which is ignored like any other
  // result.
  return connection.inOrder([
    begin(syncReminders),
    begin(remindOneSyncReminders),
    () => needs.checkFotaVersion(productId),
    begin(findMyPhoneMonitor),
    begin(() => wakeUpPhoneMonitor(() => syncDataAction(connection))),
    begin(antiLostStatusListener),
    begin(restoreTimeFormat),
    begin(setPersonalInfo),
    syncUnit,
    begin(updateSecondTimeZone),
    syncTarget,
    begin(() => needs.syncAllGoals(false)),
    () => measureSoon(connection),
    begin(async () => isBeDashel2(productId) && getRealStep()),
    begin(() => syncDataAction(connection)),
    begin(async () => hostOS() === 'android' && isHalvo(productId) && fixBleNotification()),
  ]);
}

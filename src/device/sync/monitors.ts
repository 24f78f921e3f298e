import { FileLogger } from '@/app/log/FileLogger';
import { Wearable } from '../link/Wearable';
import { needs } from '../needs';
import { batteryMonitor } from '../protocols/battery/actions';
import { bodyTempMonitor } from '../protocols/bodyTemperature/actions';
import { targetMonitor } from '../protocols/goals/actions';
import { reminderMonitor } from '../protocols/reminders/actions';
import { reminderOneMonitor } from '../protocols/remindOne/actions';
import { screenTimeOutMonitor } from '../protocols/screenTimeOut/actions';
import { unitMonitor } from '../protocols/unit/actions';
import { sportsMonitor } from '../protocols/workouts/actions';
import { wristFlickMonitor } from '../protocols/wristFlick/actions';
import { begin, type Connection } from './Connection';

/** Takes what a watch counts. Some give that away as soon as anybody hears them. */
export function hearHistories(connection: Connection): void {
  if (connection.hearsHistories) return;
  connection.hearsHistories = true;
  const monitors = [
    needs.stepsMonitor,
    needs.heartRateMonitor,
    needs.sleepsMonitor,
    sportsMonitor,
    bodyTempMonitor,
  ];
  for (const monitor of monitors) begin(monitor)();
}

/**
 * Hears from now on what changes on the watch. Each stops by itself when the watch leaves. On a full disk, the histories
 * wait on the watch until a sync finds room.
 */
export function listenerInit(connection: Connection): void {
  FileLogger.log('listenerInit 初始化监听 enableBleNotify 之前');
  const monitors = [
    targetMonitor,
    batteryMonitor,
    wristFlickMonitor,
    screenTimeOutMonitor,
    unitMonitor,
    reminderMonitor,
    reminderOneMonitor,
  ];
  for (const monitor of monitors) begin(monitor)();
  if (needs.hasRoomForHistory()) hearHistories(connection);
}

/** Has the watch talk to the phone unasked. */
export async function openNotify(): Promise<void> {
  const isOpen = await Wearable.enableBleNotify().catch(() => false);
  FileLogger.log(`Wearable enableBleNotify ${isOpen ? 'success' : 'failed'}`);
}

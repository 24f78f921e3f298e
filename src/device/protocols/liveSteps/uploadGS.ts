import dayjs from 'dayjs';
import { devices } from '@/app/config/devices';
import { StravaSportType } from '@/app/config/workouts';
import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { dateFormatZ } from '@/app/utils/dates/writing';
import { needs, type DayTotals } from '../../needs';
import { isSharedToday } from '../../wearer';

/** In kilometres: less than this is no walk. */
const LEAST_DISTANCE = 0.1;

const isWorthIt = (now: DayTotals, last: DayTotals): boolean =>
  now.DURATION !== last.DURATION &&
  now.DISTANCE - last.DISTANCE > LEAST_DISTANCE &&
  [now.DURATION, now.DISTANCE, now.CAL, now.STEPS].every((total) => total > 0);

const walkOf = ({ CAL, DURATION, DISTANCE, STEPS }: DayTotals) => ({
  sportType: StravaSportType.Walking,
  startTime: dateFormatZ(dayjs().subtract(DURATION, 'minute')),
  totalTimeInSeconds: 60 * DURATION,
  distanceInMeters: 1000 * DISTANCE,
  maximumSpeed: 0,
  calories: CAL,
  step: STEPS,
  averageHeartRateBpm: 0,
  maximumHeartRateBpm: 0,
});

async function uploadWalk(productId: string): Promise<void> {
  const { HealthProData, uploadActivity } = needs;
  const now = HealthProData.getData();
  const last = HealthProData.getThreshold();
  FileLogger.log('cur->', now);
  FileLogger.log('threshold->', last);
  if (!isWorthIt(now, last) || isSharedToday()) return;
  const walks = [walkOf(now)];
  FileLogger.log('google fit uploadActivity', walks);
  const isTaken = await uploadActivity(walks, devices[productId]?.name ?? '');
  if (isTaken) HealthProData.setThreshold(now);
}

async function upload(productId: string): Promise<void> {
  if (stateStore.getState().control.manualSync) await uploadWalk(productId);
  stateStore.dispatch(AppActions.manualSync(false));
}

let running: Promise<void> | undefined;

/**
 * After a sync that the user asked for, hands the day's walk to the health platforms. While one is on its way, newer
 * totals don't send it again.
 */
export function uploadGS(productId: string): Promise<void> {
  running ??= upload(productId).finally(() => {
    running = undefined;
  });
  return running;
}

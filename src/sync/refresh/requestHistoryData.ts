import { SleepHistoryORM } from '@/app/db/accessors/SleepHistoryORM';
import { signedInId } from '@/app/store/signedIn';
import { isSupportProtocol } from '@/device/linkState';
import { HeartRateHistoryProtocol } from '@/device/protocols/history/HeartRateHistoryProtocol';
import { SleepHistoryProtocol } from '@/device/protocols/history/SleepHistoryProtocol';
import { StepHistoryProtocol } from '@/device/protocols/history/StepHistoryProtocol';
import { wearer, type Wearer } from '@/device/wearer';
import { bodyTemperatureListener } from '../listeners/bodyTemperatureListener';
import { hrateHistoryListener } from '../listeners/hrateHistoryListener';
import { sleepHistoryListener } from '../listeners/sleepHistoryListener';
import { stepHistoryListener } from '../listeners/stepHistoryListener';
import { sportSourceListener } from '../workouts/sportSourceListener';

/** Hands on what the watch answers. When it can't be asked or fails, what waits from before goes out all the same. */
async function read<Records>(
  protocol: string,
  from: { getHistory: () => Promise<Records> },
  listener: (records: Records | undefined, owner: Wearer) => Promise<void>,
): Promise<void> {
  const owner = wearer();
  let records: Records | undefined;
  try {
    if (isSupportProtocol(protocol)) records = await from.getHistory();
  } catch {
    // The next sync asks again.
  }
  await listener(records, owner);
}

/** Reads what the connected watch holds. Answers the reads, each of which ends when its records are stored. */
export const requestHistoryData = (): Promise<void>[] => [
  read('ISleepHistoryProtocol', SleepHistoryProtocol, sleepHistoryListener),
  read('IStepHistoryProtocol', StepHistoryProtocol, stepHistoryListener),
  read('IHeartRateHistoryProtocol', HeartRateHistoryProtocol, hrateHistoryListener),
];

/** Sends what waits of the histories that a watch brings by itself: nobody knows when it does so next. */
export function uploadHistories(): void {
  void stepHistoryListener();
  void hrateHistoryListener();
  // Its upload begins with a question to the service, also when nothing waits.
  if (SleepHistoryORM.findByAppId(signedInId()).length > 0) void sleepHistoryListener();
}

/** Sends what waits of the kinds that aren't read with the histories. */
export function uploadOthers(): void {
  void sportSourceListener();
  // A watch that measures them is asked for them in each sync.
  if (!isSupportProtocol('IBodyTemperatureProtocol', true)) void bodyTemperatureListener();
}

import { isSupportProtocol } from '@/device/linkState';
import { HeartRateHistoryProtocol } from '@/device/protocols/history/HeartRateHistoryProtocol';
import { SleepHistoryProtocol } from '@/device/protocols/history/SleepHistoryProtocol';
import { StepHistoryProtocol } from '@/device/protocols/history/StepHistoryProtocol';
import { wearer, type Wearer } from '@/device/wearer';
import { bodyTemperatureListener } from '../listeners/bodyTemperatureListener';
import { hrateHistoryListener } from '../listeners/hrateHistoryListener';
import { sleepHistoryListener } from '../listeners/sleepHistoryListener';
import { stepHistoryListener } from '../listeners/stepHistoryListener';

/** A read that fails is dropped: the others don't need it. */
async function read<Records>(
  from: { getHistory: () => Promise<Records> },
  listener: (records: Records, owner: Wearer) => Promise<void>,
): Promise<void> {
  try {
    const owner = wearer();
    await listener(await from.getHistory(), owner);
  } catch {
    // The next sync asks again.
  }
}

/** Reads what the connected watch holds. Answers the reads, each of which ends when its records are stored. */
export function requestHistoryData(): Promise<void>[] {
  const reads: Promise<void>[] = [];
  if (isSupportProtocol('ISleepHistoryProtocol'))
    reads.push(read(SleepHistoryProtocol, sleepHistoryListener));
  if (isSupportProtocol('IStepHistoryProtocol'))
    reads.push(read(StepHistoryProtocol, stepHistoryListener));
  if (isSupportProtocol('IHeartRateHistoryProtocol'))
    reads.push(read(HeartRateHistoryProtocol, hrateHistoryListener));
  return reads;
}

/** What a watch told before waits for the next delivery of its kind, which one that doesn't measure that never brings. */
export function uploadOthers(): void {
  if (!isSupportProtocol('IHeartRateHistoryProtocol', true)) void hrateHistoryListener();
  if (!isSupportProtocol('IBodyTemperatureProtocol', true)) void bodyTemperatureListener();
}

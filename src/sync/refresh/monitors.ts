import type { ProtocolEvent } from '@/app/calls/ProtocolEvent';
import { canActive } from '@/device/canActive';
import { addBleListeners, BLE_LISTENER } from '@/device/listeners';
import { HeartRateHistoryEvent } from '@/device/protocols/history/HeartRateHistoryProtocol';
import { SleepHistoryEvent } from '@/device/protocols/history/SleepHistoryProtocol';
import { StepHistoryEvent } from '@/device/protocols/history/StepHistoryProtocol';
import { hrateHistoryListener } from '../listeners/hrateHistoryListener';
import { sleepHistoryListener } from '../listeners/sleepHistoryListener';
import { stepHistoryListener } from '../listeners/stepHistoryListener';

/** Takes what the connected watch sends by itself, until it leaves. */
const monitor = <Records>(
  protocol: string,
  event: ProtocolEvent<Records>,
  key: BLE_LISTENER,
  listener: (records: Records) => Promise<void>,
) => canActive(() => addBleListeners(key, event.addListener(listener)), protocol);

export const stepsMonitor = monitor(
  'IStepHistoryProtocol',
  StepHistoryEvent,
  BLE_LISTENER.STEP,
  stepHistoryListener,
);

export const heartRateMonitor = monitor(
  'IHeartRateHistoryProtocol',
  HeartRateHistoryEvent,
  BLE_LISTENER.HEART_RATE,
  hrateHistoryListener,
);

export const sleepsMonitor = monitor(
  'ISleepHistoryProtocol',
  SleepHistoryEvent,
  BLE_LISTENER.SLEEP,
  sleepHistoryListener,
);

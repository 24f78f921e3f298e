import { resetCache, setupCache } from '@/app/calls/cache';
import type { Subscription } from '@/app/calls/ProtocolEvent';
import { startQueue, stopQueue } from '@/app/calls/queue';
import { Statistic } from '@/app/calls/Statistic';
import { State } from '@/app/config/watchLink';
import type { WantedDevice } from '../contract/link';
import { Wearable } from './Wearable';
import { WearableEvent } from './WearableEvent';

let changes = 0;
let linked: WantedDevice | null = null;

/** Whom the phone named when the link last came up. */
export const linkedDevice = (): WantedDevice | null => linked;

/** The identifiers of all that this phone linked since the app began. */
const identifiers = new Set<unknown>();

export const wasLinked = ({ uuid }: WantedDevice): boolean => identifiers.has(uuid);

async function follow(state: State): Promise<void> {
  changes += 1;
  const mine = changes;
  linked = null;
  if (state === State.CONNECTED) {
    startQueue();
    const device = await Wearable.getCurrentDevice();
    if (mine !== changes) return;
    linked = device ?? null;
    identifiers.add(device?.uuid);
    if (device?.name && Wearable.type) await setupCache(Wearable.type, device.name);
    else resetCache();
  }
  if (state === State.DISCONNECTED) {
    stopQueue();
    resetCache();
  }
}

async function hear(state: State): Promise<void> {
  await follow(state);
  if (state !== State.DISCONNECTED) return;
  Statistic.print();
  Statistic.clear();
}

// The link may already be up when its model is set.
const look = () => WearableEvent.inTurn(async () => follow(await Wearable.getState()));

let following: Subscription[] = [];

/** Keeps the queue of calls and the remembered values to the device that is there, before anybody hears of it. */
export function followLink(): void {
  for (const subscription of following) subscription.remove();
  WearableEvent.start();
  identifiers.clear();
  following = [
    WearableEvent.addListener('ConnectStateEvent', hear, true, true),
    Wearable.addInitListener(look),
  ];
}

import type { Subscription } from '@/app/calls/ProtocolEvent';
import { State } from '@/app/config/watchLink';
import { WearableEvent } from './WearableEvent';

/** Hears each time that the link has ended. */
export const onDisconnected = (listener: () => unknown): Subscription =>
  WearableEvent.addListener('ConnectStateEvent', (state) =>
    state === State.DISCONNECTED ? listener() : undefined,
  );

import { onNativeEvent } from '@/platform/native';
import { remember } from './cache';
import { tellEach } from './tellEach';

export interface Subscription {
  remove: () => void;
}

interface Source {
  /** The native module that sends the event. */
  module: string;
  eventName: string;
  /** Switches the event on at the device; one without a switch always flows. */
  enableEvent?: (on: boolean) => Promise<unknown>;
  /** The read, as "IUnitProtocolModule.getUnit", that answers what the event brought. */
  renews?: string;
}

/** One event of a native module. */
export class ProtocolEvent<Payload> {
  private readonly listeners = new Set<(payload: Payload) => unknown>();

  constructor(private readonly source: Source) {}

  addListener(handler: (payload: Payload) => unknown): Subscription {
    const { module, eventName, enableEvent, renews } = this.source;
    const listener = (payload: Payload) => handler(payload);
    const stopHearing = onNativeEvent<Payload>(module, eventName, (payload) => {
      if (renews) remember(renews, payload);
      tellEach([listener], payload);
    });
    this.listeners.add(listener);
    // Each time: the device may be another one than at the last listener. The call's own log tells of a failure.
    enableEvent?.(true).catch(() => {});
    return {
      remove: () => {
        stopHearing();
        this.listeners.delete(listener);
      },
    };
  }

  /** Delivers the value as if the device had sent it. */
  emit(value: Payload): void {
    tellEach(this.listeners, value);
  }
}

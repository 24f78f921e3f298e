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
  private stopHearing: (() => void) | undefined;

  constructor(private readonly source: Source) {}

  addListener(handler: (payload: Payload) => unknown): Subscription {
    const listener = (payload: Payload) => handler(payload);
    const { module, eventName, enableEvent } = this.source;
    this.stopHearing ??= onNativeEvent<Payload>(module, eventName, (value) => this.emit(value));
    this.listeners.add(listener);
    // Each time: the device may be another one than at the last listener. The call's own log tells of a failure.
    enableEvent?.(true).catch(() => {});
    return { remove: () => this.remove(listener) };
  }

  /** Delivers the value as if the device had sent it. */
  emit(value: Payload): void {
    if (this.source.renews) remember(this.source.renews, value);
    tellEach(this.listeners, value);
  }

  private remove(listener: (payload: Payload) => unknown): void {
    if (!this.listeners.delete(listener) || this.listeners.size > 0) return;
    this.stopHearing?.();
    this.stopHearing = undefined;
  }
}

import { monitorEvent } from '@/app/calls/monitorEvent';
import type { Subscription } from '@/app/calls/ProtocolEvent';
import { tellEach } from '@/app/calls/tellEach';
import { onNativeEvent } from '@/platform/native';
import type { SmartHomeEvents } from './contract';

export type SmartHomeBleEvent = keyof SmartHomeEvents;

type Listener = (payload: unknown) => unknown;

interface Audience {
  first: Set<Listener>;
  others: Set<Listener>;
  stopHearing: () => void;
}

/**
 * The events of the link to scales. A change of the connection reaches the listeners of high priority first, each
 * waited for. The module is listened to only while somebody listens here.
 */
class SmartHomeModuleEvent {
  private readonly audiences = new Map<SmartHomeBleEvent, Audience>();

  addListener<Name extends SmartHomeBleEvent>(
    eventName: Name,
    handler: (payload: SmartHomeEvents[Name]) => unknown,
    raw = false,
    highPriority = false,
  ): Subscription {
    const listener = (raw ? handler : monitorEvent(eventName, handler)) as Listener;
    const audience = this.audiences.get(eventName) ?? {
      first: new Set(),
      others: new Set(),
      stopHearing: onNativeEvent<SmartHomeEvents[Name]>('SmartHomeModule', eventName, (payload) =>
        this.emit(eventName, payload),
      ),
    };
    this.audiences.set(eventName, audience);
    const { first, others } = audience;
    const listeners = highPriority && eventName === 'ConnectStateEvent' ? first : others;
    listeners.add(listener);
    return {
      remove: () => {
        if (!listeners.delete(listener) || first.size + others.size > 0) return;
        audience.stopHearing();
        this.audiences.delete(eventName);
      },
    };
  }

  /** Delivers the value as if the link had sent it. A listener of high priority that fails keeps it from the rest. */
  emit<Name extends SmartHomeBleEvent>(eventName: Name, payload: SmartHomeEvents[Name]): void {
    const { first = [], others = [] } = this.audiences.get(eventName) ?? {};
    const pass = async () => {
      for (const listener of [...first]) await listener(payload);
      tellEach(others, payload);
    };
    pass().catch(() => {});
  }
}

export const SmartHomeEvent = new SmartHomeModuleEvent();

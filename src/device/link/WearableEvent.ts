import { monitorEvent } from '@/app/calls/monitorEvent';
import type { Subscription } from '@/app/calls/ProtocolEvent';
import { tellEach } from '@/app/calls/tellEach';
import type { State } from '@/app/config/watchLink';
import { timeOutPromise } from '@/app/utils/wrappers/timeOutPromise';
import { onNativeEvent } from '@/platform/native';
import type { WearableEvents } from '../contract/link';

type Listener = (state: State) => unknown;

/**
 * The events of the link. A change of the connection reaches those listeners first that everything else relies on; each is
 * waited for, and the next change waits until all have heard of this one.
 */
class WearableModuleEvent {
  private readonly first = new Set<Listener>();
  private readonly others = new Set<Listener>();
  private last: Promise<unknown> = Promise.resolve();
  private stopHearing = () => {};

  start(): void {
    this.stopHearing();
    this.stopHearing = onNativeEvent<State>('WearableModule', 'ConnectStateEvent', (state) => {
      void this.inTurn(() => this.tell(state));
    });
  }

  addListener<Name extends keyof WearableEvents>(
    eventName: Name,
    handler: (payload: WearableEvents[Name]) => unknown,
    unlogged = false,
    highPriority = false,
  ): Subscription {
    const heard = unlogged ? handler : monitorEvent(eventName, handler);
    if (eventName !== 'ConnectStateEvent')
      return { remove: onNativeEvent('WearableModule', eventName, heard) };

    const listeners = highPriority ? this.first : this.others;
    const listener: Listener = (state) => heard(state as WearableEvents[Name]);
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  }

  /** Does the work between two changes of the connection, never during one. */
  inTurn<Answer>(work: () => Promise<Answer>): Promise<Answer> {
    const mine = this.last.then(work);
    this.last = mine.catch(() => {});
    return mine;
  }

  private async tell(state: State): Promise<void> {
    for (const listener of [...this.first]) {
      const heard = (async () => listener(state))();
      // The rest hears of the change, whatever became of this listener.
      await Promise.race([heard, timeOutPromise()]).catch(() => {});
    }
    tellEach(this.others, state);
  }
}

export const WearableEvent = new WearableModuleEvent();

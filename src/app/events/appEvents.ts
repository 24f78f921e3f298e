import type { CurrentDevice } from '@/app/store/types/WearableDevice';

/** What pages tell one another, each event with what its listeners are handed. */
interface AppEvents {
  /** The settings tab was pressed from another one: open shells go back a step. */
  settingsPressed: [];
  /** The owner of earbuds agreed to their update; the earbuds' pages carry it out. */
  onOryneOtaClicked: [device: CurrentDevice];
}

export type AppEvent = keyof AppEvents;
export type AppEventListener<Event extends AppEvent> = (...told: AppEvents[Event]) => void;

const listeners = new Map<AppEvent, Set<unknown>>();

export const appEvents = {
  emit<Event extends AppEvent>(event: Event, ...told: AppEvents[Event]): void {
    for (const listener of [...(listeners.get(event) ?? [])])
      (listener as AppEventListener<Event>)(...told);
  },

  /** Answers how to stop listening. */
  listen<Event extends AppEvent>(event: Event, listener: AppEventListener<Event>): () => void {
    const ofEvent = listeners.get(event) ?? new Set();
    listeners.set(event, ofEvent.add(listener));
    return () => void ofEvent.delete(listener);
  },
};

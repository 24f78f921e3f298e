export type ServerRegistrationEvents =
  | 'PairScaleEvent'
  | 'PairScaleFailedEvent'
  | 'JoinScaleEvent'
  | 'JoinScaleNotFoundEvent'
  | 'JoinScaleFailedEvent'
  | 'GetScaleUserKeyAndSecretKeyEvent'
  | 'NoAssociatedDeviceEvent'
  | 'MacAddressNotFoundEvent';

/** What pages and layers tell one another, each event with what its listeners are handed. */
interface AppEvents {
  /** Whoever was signed in has left, however: nothing that was asked of them is for the next person to answer. */
  signedOut: [];
  /** The link to the current device dropped, without the app ending it. */
  deviceLost: [];
  /** The settings tab was pressed from another one: open shells go back a step. */
  settingsPressed: [];
  /** The scale's dashboard loads again. */
  refreshDashboard: [];
  /** The scale's chart closes. */
  goBackToDashBoard: [];
  /** The weight goal is another one. */
  goalEdited: [];
  /** A weigh-in was added by hand. */
  addMeasurement: [];
  /** A scale was reset, and knows nobody any more. */
  profileRemoved: [];
  /** How far the service's part of a scale's set-up has come. */
  ScaleServerRegistrationEvent: [step: ServerRegistrationEvents];
  /** Android's own page has updated the earbuds. */
  disconnectOryneEvent: [];
  /** That page has closed, and the earbuds can be paired again. */
  launchDeviceSearchEvent: [];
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

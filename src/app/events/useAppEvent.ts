import { useEffect, useEffectEvent } from 'react';
import { appEvents, type AppEvent, type AppEventListener } from './appEvents';

/** Hears the event for as long as the component is mounted. */
export function useAppEvent<Event extends AppEvent>(
  event: Event,
  listener: AppEventListener<Event>,
): void {
  const hear = useEffectEvent(listener);
  useEffect(() => appEvents.listen(event, (...told) => hear(...told)), [event]);
}

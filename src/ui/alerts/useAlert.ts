import { useEffect, useRef } from 'react';
import type { AlertOptions } from './AlertOptions';
import { alertOperations, alertState, type AlertOperations, type ShownAlert } from './alertState';

/** The operations of the app's one alert card, for function components. */
export const useAlert = (): AlertOperations => alertOperations;

/** Shows the card for a question that means nothing without its page: it goes when that does. */
export function usePageAlert(): (options: AlertOptions) => void {
  const card = useRef<ShownAlert>(undefined);
  useEffect(() => () => card.current && alertState.close(card.current), []);
  return (options) => {
    alertOperations.alert(options);
    card.current = alertState.shown();
  };
}

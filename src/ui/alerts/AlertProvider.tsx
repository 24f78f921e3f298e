/*
 * Renders the app's screens and, over them, the alert held by `alertState`. Closing empties that
 * state at once, so the last card is kept here to be drawn while it disappears.
 */
import { useState, useSyncExternalStore, type ReactElement } from 'react';
import { View } from 'react-native';
import { Layer } from '../overlays/Layer';
import { useAppearing } from '../overlays/useAppearing';
import { AlertCard } from './AlertCard';
import { alertState } from './alertState';

/** Draws the app's one alert card, above the screens inside it. */
export function AlertProvider({ children }: { children: ReactElement }) {
  // A new alert replaces `last`, a close does not. The key of the call gives each alert a layer of
  // its own.
  const shown = useSyncExternalStore(alertState.watch, alertState.shown);
  const [last, setLast] = useState(shown);
  if (shown && shown !== last) setLast(shown);
  const still = last?.options.style?.animationType === 'none';
  const { value, drawn } = useAppearing(!!shown, still ? 0 : undefined);
  return (
    <View style={{ flex: 1, alignSelf: 'stretch' }}>
      {children}
      {last && drawn && (
        <Layer key={last.key} open={!!shown}>
          <AlertCard card={last} open={!!shown} appearing={value} />
        </Layer>
      )}
    </View>
  );
}

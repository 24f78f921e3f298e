import { AppState } from 'react-native';
import type { AppStateName } from '../phonePort';

/** Hears the app come to the front and leave it; answers the way to stop. */
export function onAppState(listener: (state: AppStateName) => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' || state === 'background' || state === 'inactive') listener(state);
  });
  return () => subscription.remove();
}

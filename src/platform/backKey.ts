import { BackHandler } from 'react-native';

/** Hears the phone's back key until stopped; whoever came last is asked first, and `true` keeps it from the others. */
export function onBackKey(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

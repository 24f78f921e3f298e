import { configureStore } from '@reduxjs/toolkit';
import { persistReducer, persistStore, type Persistor } from 'redux-persist';
import { persistence } from './persistence';
import { rootReducer } from './rootReducer';
import { signOutEffects } from './signOutEffects';
import { stateStore } from './stateStore';
import type { RootState } from './types/RootState';
import { followUntold } from './untold';

/** The store and its persistor, which starts to restore the kept slices at once. */
export function createAppStore() {
  const store = configureStore({
    reducer: persistReducer<RootState>(persistence, rootReducer),
    middleware: (byDefault) =>
      byDefault({ serializableCheck: false, immutableCheck: false }).concat(
        followUntold,
        signOutEffects,
      ),
    devTools: false,
  });
  stateStore.register(store);
  return { store, persistor: persistStore(store) };
}

/** Until the kept slices are back: they take the place of whatever was set before. */
export const restored = (persistor: Persistor): Promise<void> =>
  new Promise((resolve) => {
    const look = () => {
      if (persistor.getState().bootstrapped) resolve();
    };
    persistor.subscribe(look);
    look();
  });

export type AppStore = ReturnType<typeof createAppStore>['store'];

import { configureStore } from '@reduxjs/toolkit';
import { persistReducer, persistStore } from 'redux-persist';
import { persistence } from './persistence';
import { rootReducer } from './rootReducer';
import { signOutEffects } from './signOutEffects';
import { stateStore } from './stateStore';
import type { RootState } from './types/RootState';

/** The store and its persistor, which starts to restore the kept slices at once. */
export function createAppStore() {
  const store = configureStore({
    reducer: persistReducer<RootState>(persistence, rootReducer),
    middleware: (byDefault) =>
      byDefault({ serializableCheck: false, immutableCheck: false }).concat(signOutEffects),
    devTools: false,
  });
  stateStore.register(store);
  return { store, persistor: persistStore(store) };
}

export type AppStore = ReturnType<typeof createAppStore>['store'];

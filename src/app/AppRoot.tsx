/*
 * Mounts the app's providers, its navigator and the layers over it. Two hooks report when texts
 * and letters are there, and each report renders AppRoot again. Once both have come, PersistGate
 * holds its children back until the kept state is restored.
 */
import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { prepareTexts } from '@/i18n/i18n';
import { SafeArea } from '@/platform/SafeArea';
import { StatusBar } from '@/platform/StatusBar';
import { AlertProvider, BlockModal, OverlayHost } from '@/ui';
import { useThemeFaces } from '@/ui/theme/useThemeFaces';
import { AppNavigator } from './AppNavigator';
import { createAppStore } from './store/createAppStore';

/** English stands in for a language that can't be loaded. */
function useTexts(): boolean {
  const [areThere, setAreThere] = useState(false);
  useEffect(() => {
    // The catch stands before the then, so that a failed load also ends the wait.
    void prepareTexts()
      .catch(() => {})
      .then(() => setAreThere(true));
  }, []);
  return areThere;
}

/** The app: nothing is drawn until its texts, its letters and the kept state are there. */
export function AppRoot() {
  // Passed as an initializer, createAppStore isn't called again on later renders, which keep the
  // same store.
  const [{ store, persistor }] = useState(createAppStore);
  const textsAreThere = useTexts();
  const facesAreThere = useThemeFaces();
  if (!textsAreThere || !facesAreThere) return null;
  return (
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <SafeArea>
          <StatusBar barStyle="dark-content" />
          <OverlayHost>
            <AlertProvider>
              <AppNavigator />
            </AlertProvider>
            <BlockModal />
          </OverlayHost>
        </SafeArea>
      </PersistGate>
    </Provider>
  );
}

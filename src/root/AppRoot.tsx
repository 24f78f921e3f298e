import { useSyncExternalStore, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createAppStore, restored } from '@/app/store/createAppStore';
import { watched } from '@/app/utils/watched';
import { prepareTexts } from '@/i18n/i18n';
import { SafeArea } from '@/platform/views/SafeArea';
import { StatusBar } from '@/platform/views/StatusBar';
import { AlertProvider, BlockModal, OverlayHost } from '@/ui';
import { useThemeFaces } from '@/ui/theme/useThemeFaces';
import { AppNavigator } from './AppNavigator';

/**
 * Begins to restore the kept state and to load the texts, and answers the app's root component. That draws nothing
 * until both and the letters are there.
 */
export function prepareAppRoot(): () => ReactNode {
  const { store, persistor } = createAppStore();
  const ready = watched(false);
  // English stands in for a language that can't be loaded.
  void Promise.all([restored(persistor), prepareTexts().catch(() => {})]).then(() =>
    ready.set(true),
  );

  return function AppRoot() {
    const canDraw = useSyncExternalStore(ready.watch, ready.get);
    const facesAreThere = useThemeFaces();
    if (!canDraw || !facesAreThere) return null;
    return (
      <Provider store={store}>
        <SafeArea>
          <StatusBar barStyle="dark-content" />
          <OverlayHost>
            <AlertProvider>
              <AppNavigator />
            </AlertProvider>
            <BlockModal />
          </OverlayHost>
        </SafeArea>
      </Provider>
    );
  };
}

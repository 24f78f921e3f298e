import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { prepareTexts } from '@/i18n/i18n';
import { SafeArea } from '@/platform/SafeArea';
import { AppNavigator } from './AppNavigator';
import { createAppStore } from './store/createAppStore';

/** The app: nothing is drawn until its texts and the kept state are there. */
export function AppRoot() {
  const [{ store, persistor }] = useState(createAppStore);
  const [textsAreThere, setTextsAreThere] = useState(false);
  useEffect(() => {
    // English stands in for a language that can't be loaded.
    void prepareTexts()
      .catch(() => {})
      .then(() => setTextsAreThere(true));
  }, []);
  if (!textsAreThere) return null;
  return (
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <SafeArea>
          <StatusBar animated translucent backgroundColor="transparent" barStyle="dark-content" />
          <AppNavigator />
        </SafeArea>
      </PersistGate>
    </Provider>
  );
}

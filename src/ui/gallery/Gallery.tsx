/*
 * Draws one show's title and page inside a store of its own, the safe area, the overlay host and
 * the alert provider, so that its widgets find what they depend on. `BlockModal` stands beside the
 * alert provider, within both the store and the overlay host.
 */
import { configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { rootReducer } from '@/app/store/rootReducer';
import { SafeArea } from '@/platform/views/SafeArea';
import { AlertProvider } from '../alerts/AlertProvider';
import { BlockModal } from '../overlays/BlockModal';
import { OverlayHost } from '../overlays/OverlayHost';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { useThemeFaces } from '../theme/useThemeFaces';
import type { Show } from './Show';

/** One group of widgets, in the surroundings that the app gives them. */
export function Gallery({ show: { title, Page } }: { show: Show }) {
  // The initialiser runs once per mounted gallery, so later renders keep the same store and its
  // state.
  const [store] = useState(() =>
    configureStore({
      reducer: rootReducer,
      middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
    }),
  );
  // Nothing is drawn until the hook gives true. The return comes after both hooks, so they run in
  // every render.
  if (!useThemeFaces()) return null;
  return (
    <Provider store={store}>
      <SafeArea>
        <OverlayHost>
          <AlertProvider>
            <View style={{ flex: 1, backgroundColor: themes.color.pageBackgroundColor }}>
              <ScrollView>
                <Text style={[mixin.boldFont(22), { margin: 16, lineHeight: mixin.fontSize(26) }]}>
                  {title}
                </Text>
                <Page />
              </ScrollView>
            </View>
          </AlertProvider>
          <BlockModal />
        </OverlayHost>
      </SafeArea>
    </Provider>
  );
}

import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, StoreOperation } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { Wearable } from '@/device/link/Wearable';
import { Button, globalStyles, SafeAreaView } from '@/ui';
import { accountShortcuts } from './accountShortcuts';

const openUpdatePage: StoreOperation = (_, getState) => {
  Wearable.navigateToNativeOtaPage(getState().local.device.fota?.globalUrl ?? '').catch(() => {});
};

/** Shortcuts for whoever works on the app. No page leads here, only the developer menu. */
export function DeveloperPage() {
  const dispatch = useDispatch<AppDispatch>();
  const shortcuts = {
    Unpair: () => void ble.unPair('test').catch(() => {}),
    'Share card': () => dispatch(navigateAction('Share')),
    'Line chart': () => dispatch(navigateAction('LineChart')),
    'Update the watch': () => dispatch(navigateAction('Update')),
    "The phone's update page": () => dispatch(openUpdatePage),
  };
  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <ScrollView contentContainerStyle={{ gap: 16, padding: 24 }}>
        {Object.entries(shortcuts).map(([title, onPress]) => (
          <Button key={title} title={title} onPress={onPress} />
        ))}
        {Object.entries(accountShortcuts).map(([title, operation]) => (
          <Button key={title} title={title} onPress={() => void dispatch(operation)} />
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

/*
 * Draws a scrolling list of buttons from one record of titles and actions. A press either
 * dispatches a navigation or a store operation, or calls the Bluetooth or account code directly.
 * The title is also the button's React key, so a new shortcut needs only a new entry.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, StoreOperation } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { Wearable } from '@/device/link/Wearable';
import { accountMigrationCheckIsShowAlertView } from '@/services/account/migration/accountMigration';
import { Button, globalStyles, SafeAreaView } from '@/ui';

/**
 * Dispatched as a function, so the address is read from the store at the press, not when the page
 * is drawn. A rejected call is dropped, and the press then shows nothing.
 */
const openUpdatePage: StoreOperation = (_, getState) => {
  Wearable.navigateToNativeOtaPage(getState().local.device.fota?.globalUrl ?? '').catch(() => {});
};

/** Shortcuts for whoever works on the app. No page leads here, only the developer menu. */
export function DeveloperPage() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  /** It opens on the home's own stack, below this page. */
  const openLineChart = () => {
    // This page has to go first, or it would still cover the chart.
    navigation.goBack();
    dispatch(navigateAction('LineChart'));
  };
  // The buttons stand in the order of these entries.
  const shortcuts = {
    'Scan for scales': () => dispatch(navigateAction('ScaleScanDevices')),
    Unpair: () => void ble.unPair('test').catch(() => {}),
    'Update the watch': () => dispatch(navigateAction('Update')),
    "The phone's update page": () => dispatch(openUpdatePage),
    'Share card': () => dispatch(navigateAction('Share')),
    'Line chart': openLineChart,
    'Look for Bluetooth': () => dispatch(navigateAction('EnableBle')),
    "Move an older app's data": () => void accountMigrationCheckIsShowAlertView(true),
  };
  return (
    <SafeAreaView style={globalStyles.fullContainer}>
      <ScrollView contentContainerStyle={{ gap: 16, padding: 24 }}>
        {Object.entries(shortcuts).map(([title, onPress]) => (
          <Button key={title} title={title} onPress={onPress} />
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

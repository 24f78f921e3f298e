/*
 * Offers the ways to enter a network, each on a page of its own. The quick way and the list have
 * to read networks from the phone, so they go through `whenAllowed` first, while typing by hand
 * opens at once. The list is there on Android alone.
 */
import { StyleSheet, View } from 'react-native';
import { AppConstants } from '@/app/config/AppConstants';
import { androidRequireLocationPermissions } from '@/app/permissions/androidPrompts';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { useGoOn } from '@/screens/shared/useGoOn';
import { mixin } from '@/ui';
import { BorderedButton } from '../BorderedButton';
import { BackAndOn, Illustration, Line, SetupPage } from '../SetupPage';
import { useWifiStart } from './useWifiEntry';

/** A phone tells the names of networks only to an app that may locate it. */
const mayReadNetworks = () =>
  hostOS() === 'android' ? androidRequireLocationPermissions(true) : iosPermissions.locationIOS();

/** The ways to name the scale's network. */
export function WifiSetupHomePage() {
  // The mark of a change that this sets lasts as long as this page is mounted.
  useWifiStart();
  const goOn = useGoOn();
  // Makes a press handler for a route. A refusal leaves the person on this page, and so does a
  // request that fails, which the second function given to `then` absorbs.
  const whenAllowed = (route: 'QuickWifiSetup' | 'ChooseWifi') => () =>
    void mayReadNetworks().then(
      (may) => may && goOn(route),
      () => {},
    );
  // `BackAndOn` gets no `onOK` here: the way on is one of the buttons below.
  return (
    <SetupPage title={i18n.t('wifiSetupTitle')} buttons={<BackAndOn />}>
      <Line bold>{i18n.t('wifiSetupHomeHint')}</Line>
      <Illustration source={AppConstants.tarvelWifiImage} />
      <View>
        {i18n.t('AlertUserMessage').map((line) => (
          <Line key={line}>{line}</Line>
        ))}
      </View>
      <View style={styles.ways}>
        <BorderedButton title={i18n.t('quickWifiSetup')} onPress={whenAllowed('QuickWifiSetup')} />
        {hostOS() === 'android' && (
          <BorderedButton title={i18n.t('setupWifi')} onPress={whenAllowed('ChooseWifi')} />
        )}
        <BorderedButton title={i18n.t('manualConfig')} onPress={() => goOn('ManualConfig')} />
      </View>
    </SetupPage>
  );
}

const styles = StyleSheet.create({ ways: { gap: mixin.zoom(10) } });

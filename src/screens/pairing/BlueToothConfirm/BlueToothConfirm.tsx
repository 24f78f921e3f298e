import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { bluetoothConfirmPictures } from '@/app/config/pictures';
import { isOryne } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { useGoOn } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { NavigationButtons, useAlert } from '@/ui';
import { PairingPage } from '../PairingPage';
import { useFreeSearch } from '../useFreePhone';
import { readyForBluetooth } from './readyForBluetooth';

/** Sees to it that the phone can look for devices. */
export function BlueToothConfirm() {
  const goOn = useGoOn();
  const navigation = useNavigation();
  const { alert } = useAlert();
  const { type = '', isSetting } = useParams<'BlueToothConfirm'>();
  // Once the phone lets the app reach devices, the one that was used last comes back.
  const whenFree = useFreeSearch();

  const confirm = async () => {
    const state = await readyForBluetooth(type);
    if (state === 'off') alert({ labels: i18n.t('openBluetooth'), confirm: true });
    if (state !== 'ready') return;
    const page = isOryne(type) && hostOS() === 'ios' ? 'DeviceConnectingIOS' : 'DeviceSelect';
    whenFree(() => goOn(page, { type, isSetting }));
  };

  return (
    <PairingPage
      title={i18n.t('pairing')}
      content={i18n.t('enableBluetooth')}
      buttons={
        <NavigationButtons
          prev
          confirm
          onCancel={() => navigation.goBack()}
          onOK={() => void confirm()}
        />
      }
    >
      <Image
        source={bluetoothConfirmPictures[hostOS()]}
        contentFit="contain"
        style={styles.picture}
      />
    </PairingPage>
  );
}

const styles = StyleSheet.create({ picture: { width: '80%', height: '84%' } });

import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { EARBUDS } from '@/app/config/categories';
import { devices } from '@/app/config/devices';
import { ORYNE } from '@/app/config/productIds';
import type { AppDispatch } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { useParams } from '@/screens/shared/useParams';
import { switchHome } from '@/services/pairing/selectCategory';
import { mixin, NavigationButtons, themes } from '@/ui';
import { NumberedLine } from '@/ui/basics/NumberedLine';
import { screenStyles } from '@/ui/theme/screenStyles';
import { PairingPage } from '../PairingPage';

/** Earbuds are connected in the settings of an iPhone, and then listed here. */
export function DeviceConnectingIOS() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { type = ORYNE } = useParams<'DeviceConnectingIOS'>();

  const goOn = () => {
    ble.connectFakeOryneForIso().catch(() => {});
    dispatch(switchHome(EARBUDS, { showInfo: true }));
  };

  return (
    <PairingPage
      title={i18n.t('pairing')}
      content={i18n.t('orynePairInstructionLabels')}
      buttons={<NavigationButtons prev confirm onCancel={() => navigation.goBack()} onOK={goOn} />}
    >
      <View style={styles.steps}>
        <NumberedLine text={i18n.t('orynePairInstructionTitle0')} style={styles.step} />
        <NumberedLine text={i18n.t('orynePairInstructionTitle1')} style={styles.step} />
      </View>
      <Image source={devices[type]?.setting} contentFit="contain" style={styles.picture} />
    </PairingPage>
  );
}

const { zoom } = mixin;
const { middle } = themes.fontSize;

const styles = StyleSheet.create({
  steps: {
    alignSelf: 'stretch',
    gap: zoom(6),
    paddingHorizontal: zoom(36),
    marginVertical: zoom(16),
  },
  step: { ...mixin.regularFont(middle), lineHeight: zoom(middle + 6) },
  picture: {
    flex: 1,
    width: '100%',
    maxHeight: (screenStyles.width * 286) / 375,
    marginBottom: zoom(12),
  },
});

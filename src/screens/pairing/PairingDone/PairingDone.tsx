import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { devices } from '@/app/config/devices';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { isFromAlpha, isHalvo, isOryne } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { useBackKey } from '@/screens/shared/useBackKey';
import { useParams } from '@/screens/shared/useParams';
import { showHome } from '@/services/pairing/selectCategory';
import { NavigationButtons } from '@/ui';
import { PairingPage } from '../PairingPage';
import { goDeviceSetting, setupCenter } from '../setupTips';
import type { PairingParams } from '../PairingParams';
import { Waiting } from '../Waiting';
import { useDrawnOut } from './useDrawnOut';
import { useGivingUpBehind } from './useGivingUpBehind';
import { usePairing, type PairingState } from './usePairing';

export interface DoneParams extends PairingParams {
  device: Partial<WearableDevice>;
  /** The watch asks its wearer whether the phone may link. */
  linkConfirm: boolean;
}

const titles: Record<PairingState, () => readonly string[]> = {
  wait: () => [i18n.t('pairing')],
  success: () => [i18n.t('successfulPairing')],
  fail: () => [i18n.t('pair'), i18n.t('failed')],
};

/** Pairs the device, says how that went, and leads on. */
export function PairingDone() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { device = {}, type = '', isSetting, linkConfirm = false } = useParams<'PairingDone'>();
  const { state, startSync } = usePairing({ device, type, linkConfirm });
  useGivingUpBehind(type, linkConfirm, state === 'wait');
  const leave = () => navigation.goBack();
  const isDrawnOut = useDrawnOut(state === 'wait');
  useBackKey(isDrawnOut ? leave : undefined);

  const goOn = () => {
    if (isHalvo(type)) {
      const params = { type, isSetting, syncCallback: startSync };
      dispatch(navigateAction('Setup', { params }));
      return;
    }
    startSync();
    if (isOryne(type) || !isSetting) dispatch(showHome());
    else if (isFromAlpha(type)) setupCenter();
    else goDeviceSetting();
  };

  const product = devices[type];
  const question = i18n.t(isFromAlpha(type) ? 'linkConfirmLabels2' : 'linkConfirmLabels1');
  return (
    <PairingPage
      title={titles[state]()}
      content={linkConfirm && state === 'wait' ? question : undefined}
      buttons={
        state === 'wait' ? (
          <View style={styles.waiting}>
            <Waiting />
            {isDrawnOut && <NavigationButtons cancel onCancel={leave} />}
          </View>
        ) : (
          <NavigationButtons
            cancel={state === 'fail'}
            confirm={state === 'success'}
            onCancel={leave}
            onOK={goOn}
          />
        )
      }
    >
      <Image
        source={linkConfirm ? product?.pair?.[state] : product?.source}
        contentFit="contain"
        style={styles.picture}
      />
    </PairingPage>
  );
}

const styles = StyleSheet.create({
  picture: { width: '80%', height: '84%' },
  waiting: { flexDirection: 'row', alignItems: 'center', gap: 26 },
});

import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { devices } from '@/app/config/devices';
import { HALVO } from '@/app/config/productIds';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { useGoOn } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { Button, mixin, Toast, useAlert } from '@/ui';
import { PairingPage } from '../PairingPage';
import type { PairingParams } from '../PairingParams';
import { Waiting } from '../Waiting';

export interface SetupParams extends PairingParams {
  /** Begins the sync that the pairing held back. */
  syncCallback: () => void;
}

/** On which wrist a Halvo is worn. */
export function Setup() {
  const goOn = useGoOn();
  const { alert } = useAlert();
  const { type = HALVO, isSetting, syncCallback } = useParams<'Setup'>();
  const [isSending, setIsSending] = useState(false);

  const calibrate = () => goOn('Calibration', { isAfterConnecting: true, isSetting, syncCallback });

  const choose = async (isLeft: boolean) => {
    setIsSending(true);
    const isSet = await ble.setLeftHandConfig({ isEnable: isLeft });
    setIsSending(false);
    // The hand can be set later as well.
    if (!isSet) Toast.show(i18n.t('connectFailed'));
    if (isLeft || !isSet) calibrate();
    else alert({ labels: [i18n.t('handModeSuccessToast')], confirm: true, onConfirm: calibrate });
  };

  return (
    <PairingPage
      title={i18n.t('setup')}
      content={i18n.t('contentLabels')}
      buttons={
        isSending ? (
          <Waiting />
        ) : (
          <View style={styles.hands}>
            <Button title={i18n.t('left')} style={styles.hand} onPress={() => void choose(true)} />
            <Button
              title={i18n.t('right')}
              style={styles.hand}
              onPress={() => void choose(false)}
            />
          </View>
        )
      }
    >
      <Image source={devices[type]?.source} contentFit="contain" style={styles.picture} />
    </PairingPage>
  );
}

const { zoom } = mixin;

const styles = StyleSheet.create({
  hands: { flexDirection: 'row', gap: zoom(20) },
  hand: { width: zoom(130) },
  picture: { width: '80%', height: '84%' },
});

import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { devices } from '@/app/config/devices';
import { ble } from '@/device/ble';
import { isCorvik3, isOryne } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { useGoOn, useWhenInFront } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { Button, mixin, NavigationButtons, themes, Toast, Touchable, useAlert } from '@/ui';
import { PairingPage } from '../PairingPage';
import { Waiting } from '../Waiting';
import { useScan } from './useScan';

/** The devices nearby, one of them chosen. */
export function DeviceSelect() {
  const goOn = useGoOn();
  const whenInFront = useWhenInFront();
  const navigation = useNavigation();
  const { alert } = useAlert();
  const { type = '', isSetting } = useParams<'DeviceSelect'>();
  const leave = () => {
    Toast.show(i18n.t('connectFailed'));
    navigation.goBack();
  };
  const { found, isScanning, again, stop } = useScan(type, leave);
  const [chosen, choose] = useState<string>();
  const device = found.find(({ uuid }) => uuid === chosen) ?? found[0];

  const withBluetooth = async (work: () => void) => {
    const isOpen = await ble.isBluetoothOpen();
    whenInFront(() =>
      isOpen ? work() : alert({ labels: i18n.t('openBluetooth'), confirm: true }),
    );
  };

  const pair = () => {
    stop();
    const linkConfirm = ble.isSupportProtocol('ILinkConfirmProtocol', true);
    goOn('PairingDone', { device, type, isSetting, linkConfirm });
  };

  return (
    <PairingPage
      title={isCorvik3(type) ? i18n.t('step1').toUpperCase() : i18n.t('pairing')}
      content={i18n.t(isOryne(type) ? 'step1TipOryne' : 'step1Tip')}
      buttons={
        <NavigationButtons
          prev
          confirm={!!device}
          onCancel={() => navigation.goBack()}
          onOK={() => void withBluetooth(pair)}
        />
      }
    >
      <Image
        source={devices[type]?.source}
        contentFit="contain"
        style={[styles.picture, isOryne(type) && styles.earbuds]}
      />
      <View style={styles.list}>
        {found.length > 0 && (
          <ScrollView contentContainerStyle={styles.names}>
            {found.map((each) => {
              const isChosen = each === device;
              return (
                <Touchable
                  key={each.uuid}
                  accessibilityState={{ selected: isChosen }}
                  style={[styles.name, isChosen && styles.chosen]}
                  onPress={() => choose(each.uuid)}
                >
                  <Text style={isChosen ? styles.chosenText : styles.nameText}>{each.name}</Text>
                </Touchable>
              );
            })}
          </ScrollView>
        )}
        {found.length === 0 && isScanning && <Waiting />}
        {found.length === 0 && !isScanning && (
          <>
            <Text style={styles.none}>{i18n.t('scanTimeout')}</Text>
            <Button
              title={i18n.t('buttonTitle.search')}
              onPress={() => void withBluetooth(again)}
            />
          </>
        )}
      </View>
    </PairingPage>
  );
}

const { zoom } = mixin;
const { middle } = themes.fontSize;
const { red, white } = themes.color;
const line = zoom(middle + 4);

const styles = StyleSheet.create({
  picture: { flex: 1, width: '80%', marginTop: zoom(12) },
  earbuds: { width: '90%' },
  list: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    height: zoom(170),
    marginVertical: zoom(16),
  },
  none: {
    ...mixin.regularFont(middle),
    lineHeight: line,
    textAlign: 'center',
    marginBottom: zoom(16),
  },
  names: { flexGrow: 1, justifyContent: 'center', gap: 10, paddingVertical: 4 },
  name: {
    alignItems: 'center',
    justifyContent: 'center',
    width: zoom(240),
    minHeight: 44,
    borderWidth: 1,
    borderColor: '#c9ccd2',
    borderRadius: 22,
  },
  chosen: { borderColor: red, backgroundColor: red },
  nameText: { ...mixin.regularFont(middle), lineHeight: line },
  chosenText: { ...mixin.boldFont(middle, white), lineHeight: line },
});

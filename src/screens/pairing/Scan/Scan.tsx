import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { QrCamera } from '@/platform/views/QrCamera';
import { StatusBar } from '@/platform/views/StatusBar';
import { useGoOn } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { Icon, mixin, SafeAreaView, themes, Toast, useAlert } from '@/ui';
import { alertState } from '@/ui/alerts/alertState';
import { readCode } from './readCode';
import { scanTexts } from './scanTexts';

const AFTER_ALERT = 1000;

/** Reads the code that the watch shows. */
export function Scan() {
  const goOn = useGoOn();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { alert } = useAlert();
  const { type = '', isSetting } = useParams<'Scan'>();
  const isBusy = useRef(false);
  const refused = useRef('');

  const free = () => {
    isBusy.current = false;
  };

  const open = async (text: string) => {
    if (!(await ble.isBluetoothOpen())) {
      alert({ labels: i18n.t('openBluetooth'), confirm: true });
      // The back key closes the card as well as its button does.
      const stop = alertState.watch(() => {
        stop();
        setTimeout(free, AFTER_ALERT);
      });
      return;
    }
    const device = readCode(text, type);
    if (device) goOn('PairingDone', { device, type, isSetting });
    else {
      refused.current = text;
      Toast.show(i18n.t('errorDevice'));
      setTimeout(() => (refused.current = ''), Toast.SHORT);
    }
    free();
  };

  const read = (text: string) => {
    // A camera reads what it sees many times a second.
    if (isBusy.current || text === refused.current) return;
    isBusy.current = true;
    void open(text);
  };

  const { top, bottom } = scanTexts(type);
  return (
    <View style={styles.page}>
      {isFocused && <StatusBar barStyle="light-content" />}
      {isFocused && <QrCamera product={type} onRead={read} />}
      <View style={styles.dim}>
        <View style={styles.window}>
          {corners.map((corner, position) => (
            <View key={position} style={[styles.corner, corner]} />
          ))}
        </View>
      </View>
      <SafeAreaView style={styles.texts}>
        <View>
          <Text role="heading" style={styles.title}>
            {i18n.t('pairing')}
          </Text>
          <Text style={styles.text}>{top}</Text>
        </View>
        <View>
          <Text style={styles.text}>{bottom}</Text>
          <Icon
            name="prev"
            size={39}
            color={themes.color.white}
            style={styles.back}
            onPress={() => navigation.goBack()}
          />
        </View>
      </SafeAreaView>
    </View>
  );
}

const { zoom } = mixin;
const { middle, large } = themes.fontSize;
const { white, black } = themes.color;
const line = 5;

const corners = [
  { top: 0, left: 0, borderTopWidth: line, borderLeftWidth: line, borderTopLeftRadius: 16 },
  { top: 0, right: 0, borderTopWidth: line, borderRightWidth: line, borderTopRightRadius: 16 },
  {
    bottom: 0,
    left: 0,
    borderBottomWidth: line,
    borderLeftWidth: line,
    borderBottomLeftRadius: 16,
  },
  {
    bottom: 0,
    right: 0,
    borderBottomWidth: line,
    borderRightWidth: line,
    borderBottomRightRadius: 16,
  },
];

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: black },
  dim: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  window: {
    width: zoom(250),
    height: zoom(250),
    borderRadius: 16,
    boxShadow: '0 0 0 1000px rgba(0, 0, 0, 0.55)',
  },
  corner: { position: 'absolute', width: 34, height: 34, borderColor: white },
  texts: { flex: 1, justifyContent: 'space-between', marginHorizontal: zoom(28) },
  title: {
    ...mixin.lightFont(large, white, 1),
    lineHeight: zoom(large + 6),
    marginTop: zoom(44),
    textAlign: 'center',
  },
  text: {
    ...mixin.regularFont(middle, white, 0.5),
    lineHeight: zoom(middle + 7),
    marginTop: zoom(16),
    textAlign: 'center',
  },
  back: { alignSelf: 'center', marginTop: zoom(18), marginBottom: zoom(40) },
});

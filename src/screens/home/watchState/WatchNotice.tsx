import { StyleSheet, Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { useIsPast } from '@/app/utils/useIsPast';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { Touchable } from '@/ui';
import { mixin } from '@/ui/theme/mixin';
import { useBluetoothOn } from './useBluetoothOn';

/** A watch nearby is there by then; nobody has to read before that that it isn't. */
const CONNECTS_WITHIN = 6000;

/** Why no watch is connected, and what to do about it. */
export function WatchNotice() {
  const dispatch = useDispatch<AppDispatch>();
  const isPaired = useSelector(({ local }: RootState) => Boolean(local.device.name));
  const isBluetoothOn = useBluetoothOn();
  const isOverdue = useIsPast(CONNECTS_WITHIN);

  const notice = () => {
    if (!isPaired)
      return {
        text: i18n.t('noConnected'),
        onPress: () => dispatch(navigateAction('DeviceTypes')),
      };
    if (!isBluetoothOn)
      return {
        text: i18n.t('openBluetooth').join('\n'),
        onPress: () => void ble.openBluetooth().catch(() => {}),
      };
    return isOverdue ? { text: i18n.t('BLEPublicDesc.bleDiconnect') } : undefined;
  };
  const { text, onPress } = notice() ?? {};
  if (!text) return null;
  return (
    <Touchable style={styles.notice} hitSlop={8} onPress={onPress}>
      <Text numberOfLines={2} style={[styles.text, onPress && styles.pressable]}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, marginHorizontal: mixin.zoom(10) },
  text: { ...mixin.regularFont(11.5, '#5d626b'), lineHeight: mixin.zoom(14), textAlign: 'center' },
  pressable: { color: '#d42625' },
});

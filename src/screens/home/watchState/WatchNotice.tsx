/*
 * Picks at most one message about a missing watch connection, and the action that goes with it.
 * The store tells whether a watch is in use or saved, the two hooks tell whether Bluetooth is on
 * and whether the waiting time is over. With nothing to say it renders nothing; a message without
 * an action appears as plain text, without the red button look.
 */
import { StyleSheet, Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { useIsPast } from '@/app/utils/useIsPast';
import { ble } from '@/device/ble';
import { isOryne } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { Icon, themes, Touchable } from '@/ui';
import { mixin } from '@/ui/theme/mixin';
import { useBluetoothOn } from './useBluetoothOn';

/** A watch nearby is there by then; nobody has to read before that that it isn't. */
const CONNECTS_WITHIN = 6000;

/** Why no watch is connected, and what to do about it. */
export function WatchNotice() {
  const dispatch = useDispatch<AppDispatch>();
  const isInUse = useSelector(
    ({ local }: RootState) => Boolean(local.device.name) && !isOryne(local.device.type),
  );
  const hasWatches = useSelector(({ local }: RootState) =>
    local.deviceStorage.some(({ type }) => !isOryne(type)),
  );
  // Tells an account whose device list is still lacking from one that has no watches.
  const isUnread = useSelector(({ account }: RootState) => account.lacks.includes('devices'));
  const isBluetoothOn = useBluetoothOn();
  const isOverdue = useIsPast(CONNECTS_WITHIN);

  // The order of the checks matters: each one relies on those before it. The choice of a watch
  // comes before Bluetooth, and Bluetooth before the general message.
  const notice = () => {
    // With no watch known and the list not yet read, "no watch" might be untrue, so nothing is
    // said.
    if (!isInUse && !hasWatches && isUnread) return undefined;
    if (!isInUse)
      return {
        text: i18n.t(hasWatches ? 'chooseYourWatch' : 'noConnected'),
        onPress: () => dispatch(navigateAction(hasWatches ? 'SettingDevice' : 'DeviceTypes')),
      };
    // This shows at once; only the general message below waits for `CONNECTS_WITHIN`, since a
    // connection may still be under way.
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
    <Touchable style={[styles.notice, onPress && styles.button]} hitSlop={8} onPress={onPress}>
      <Text style={[styles.text, onPress && styles.pressable]}>{text}</Text>
      {onPress && <Icon name="chevronSmallRight" size={zoom(16)} color={themes.color.red} />}
    </Touchable>
  );
}

/**
 * Declared below the component, which is fine because it reads the styles only when it renders,
 * after the whole module has run.
 */
const { zoom } = mixin;
const styles = StyleSheet.create({
  notice: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: zoom(8),
    marginVertical: zoom(7),
    paddingVertical: zoom(7),
    paddingHorizontal: zoom(12),
    borderRadius: zoom(16),
    backgroundColor: '#f1f2f5',
  },
  button: { paddingRight: zoom(6), backgroundColor: '#fdeceb' },
  text: {
    ...mixin.mediumFont(13, '#464b54'),
    flexShrink: 1,
    lineHeight: zoom(16),
    textAlign: 'center',
  },
  pressable: { color: themes.color.red },
});

import { StyleSheet, Text, View } from 'react-native';
import { isOryne } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { Icon, mixin, themes, Touchable } from '@/ui';
import { thumbSlop } from '@/ui/basics/thumbSlop';
import { DeviceTile } from '../DeviceTile';

export interface DeviceOperations {
  onUse: () => void;
  onUnPair: () => void;
  onReset: () => void;
  onUpdate: () => void;
  onDelete: () => void;
  /** Shows or hides the delete buttons. */
  onLongPress: () => void;
}

interface PairedDeviceRowProps extends DeviceOperations {
  type: string;
  name: string;
  /** It is the current device. */
  isUse: boolean;
  /** The current device is connected. */
  isConnect: boolean;
  /** It is current or about to be, and can't be deleted. */
  isProtected: boolean;
  /** The current device is offered new firmware. */
  isUpdate: boolean;
  isDelete: boolean;
}

/** A paired device with all that can be done with it. */
export function PairedDeviceRow({
  type,
  name,
  isUse,
  isConnect,
  isProtected,
  isUpdate,
  isDelete,
  ...on
}: PairedDeviceRowProps) {
  const canUse = !isUse && !(isOryne(type) && hostOS() === 'ios');
  const isThere = isUse && isConnect;
  const hasOffer = isThere && isUpdate;
  const title = i18n.t('buttonTitle');
  return (
    <View role="group" aria-label={name} style={[styles.row, isUse && styles.inUse]}>
      <DeviceTile
        type={type}
        name={name}
        onLongPress={isProtected ? undefined : on.onLongPress}
        containerStyle={styles.tile}
      />
      <View style={styles.buttons}>
        <RowButton
          title={isUse ? title.inUse : title.use}
          colour={isUse ? (isConnect ? red : gray) : undefined}
          onPress={canUse ? on.onUse : undefined}
        />
        <RowButton title={title.unPair} onPress={isUse ? on.onUnPair : undefined} />
        {!isOryne(type) && (
          <RowButton title={title.reset} onPress={isThere ? on.onReset : undefined} />
        )}
        <RowButton
          title={title.update}
          colour={hasOffer ? orange : undefined}
          onPress={hasOffer ? on.onUpdate : undefined}
        />
        <RowButton title={title.delete} onPress={isProtected ? undefined : on.onDelete} />
      </View>
      {isDelete && !isProtected && (
        <Icon name="close" size={20} style={styles.close} onPress={on.onDelete} />
      )}
    </View>
  );
}

const HEIGHT = 36;

interface RowButtonProps {
  title: string;
  /** Fills the button. */
  colour?: string;
  /** Without it the button is there to be seen only. */
  onPress?: () => void;
}

const RowButton = ({ title, colour, onPress }: RowButtonProps) => (
  <Touchable
    accessibilityRole="button"
    aria-disabled={!onPress}
    hitSlop={thumbSlop(HEIGHT)}
    style={[styles.button, !!colour && { borderColor: colour, backgroundColor: colour }]}
    onPress={onPress}
  >
    <Text style={[styles.title, !onPress && styles.faint, !!colour && styles.filled]}>{title}</Text>
  </Touchable>
);

const { zoom } = mixin;
const { small } = themes.fontSize;
const { red, gray, orange, white } = themes.color;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: zoom(18),
    paddingRight: zoom(18),
    borderRadius: zoom(20),
    backgroundColor: '#f5f6f8',
  },
  inUse: { backgroundColor: white, boxShadow: '0 6px 24px rgba(32, 35, 44, 0.14)' },
  tile: { flex: 1, paddingHorizontal: zoom(8) },
  buttons: { width: zoom(148), gap: zoom(8) },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: HEIGHT,
    borderWidth: 1,
    borderColor: '#d7dae0',
    borderRadius: HEIGHT / 2,
    backgroundColor: white,
  },
  title: { ...mixin.boldFont(small, undefined, 1), lineHeight: zoom(small + 4) },
  faint: { color: '#b3b7be' },
  filled: { color: white },
  close: { position: 'absolute', top: zoom(12), left: zoom(12) },
});

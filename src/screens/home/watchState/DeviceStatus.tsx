/*
 * Shows a row with the battery on the left, optional content in the middle and the Bluetooth
 * button on the right. `isEnable` and the device type together decide whether a device counts as
 * present, which colours the icon, shows the name and makes the button respond. The battery is
 * drawn either as an icon with a percentage or as a picture.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { devices } from '@/app/config/devices';
import { earbudsBatteryPictures } from '@/app/config/pictures';
import { Icon, Touchable, type IconName } from '@/ui';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';
import { heights } from '../header/heights';

interface DeviceStatusProps {
  /** Percent. */
  battery?: number;
  /** The product id of the connected device. */
  deviceType?: string;
  /**
   * While false, the battery falls to its lowest picture and the button does nothing, whatever the
   * other props hold.
   */
  isEnable: boolean;
  onPress: () => void;
  /** Said in the middle of the row. */
  children?: ReactNode;
}

const { zoom } = mixin;

function Battery({ battery = 0, deviceType, isEnable }: Omit<DeviceStatusProps, 'onPress'>) {
  // Rounding up in fifths picks icon 0 to 5: 41% gives 3, and even 1% gives 1. A battery of 0,
  // which is also the default for a missing one, reads "--%".
  if (isEnable && deviceType && !deviceType.includes('oryne'))
    return (
      <>
        <Icon name={`batteryPower${Math.ceil(battery / 20)}` as IconName} size={zoom(23)} />
        <Text style={styles.text}>{battery || '--'}%</Text>
      </>
    );
  // Quarters, also rounded up: 30% gives picture 2. A number without a picture falls back to
  // picture 0.
  const quarter = isEnable ? Math.ceil(battery / 25) : 0;
  return (
    <Image
      source={earbudsBatteryPictures[quarter] ?? earbudsBatteryPictures[0]}
      style={styles.battery}
      contentFit="contain"
    />
  );
}

/** How full the connected device is, and which it is. */
export function DeviceStatus({
  battery,
  deviceType = '',
  isEnable,
  onPress,
  children,
}: DeviceStatusProps) {
  // An empty type means no device. A type that `devices` doesn't list still counts as present,
  // only without a name.
  const isThere = isEnable && deviceType !== '';
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <Battery battery={battery} deviceType={deviceType} isEnable={isEnable} />
      </View>
      {children}
      <Touchable hitSlop={10} style={styles.side} onPress={isThere ? onPress : undefined}>
        <Icon
          name="blueTooth"
          size={zoom(23)}
          color={isThere ? themes.color.blueToothColor : themes.color.gray}
        />
        {isThere && <Text style={styles.text}>{devices[deviceType]?.name}</Text>}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    minHeight: heights.deviceStatus,
    paddingHorizontal: zoom(25),
  },
  side: { flexDirection: 'row', alignItems: 'center', gap: zoom(4) },
  battery: { width: zoom(32), height: zoom(16) },
  text: { ...mixin.regularFont(13), lineHeight: zoom(18) },
});

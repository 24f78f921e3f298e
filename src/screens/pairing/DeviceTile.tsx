import { Image } from 'expo-image';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { devices } from '@/app/config/devices';
import { HALVO } from '@/app/config/productIds';
import { mixin, themes, Touchable } from '@/ui';

interface DeviceTileProps {
  /** The product id. */
  type?: string;
  name?: string;
  onPress?: () => void;
  onLongPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A product's picture over its name. */
export const DeviceTile = ({
  type = HALVO,
  name = '',
  onPress,
  onLongPress,
  containerStyle,
}: DeviceTileProps) => (
  <View style={[styles.tile, containerStyle]}>
    <Touchable accessibilityLabel={name} onPress={onPress} onLongPress={onLongPress}>
      <Image source={devices[type]?.source} contentFit="contain" style={styles.picture} />
    </Touchable>
    <Text style={styles.name}>{name}</Text>
  </View>
);

const { zoom } = mixin;
const { middle } = themes.fontSize;

const styles = StyleSheet.create({
  tile: { alignItems: 'center' },
  picture: { width: zoom(95), height: zoom(145) },
  name: {
    ...mixin.boldFont(middle, undefined, 0.5),
    lineHeight: zoom(middle + 4),
    marginTop: zoom(10),
    textAlign: 'center',
  },
});

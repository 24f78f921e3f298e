import { Image } from 'expo-image';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Picture } from '@/app/config/pictures';
import { Icon, mixin, themes, Touchable, type IconName } from '@/ui';
import { circle } from '../preview/geometry';

export interface ImageItemProps {
  source: Picture | IconName;
  type?: 'image' | 'icon';
  /** What a screen reader calls it. */
  label: string;
  /** Marked by an outline. */
  actived?: boolean;
  onPress: () => void;
  wrapperStyle?: StyleProp<ViewStyle>;
  contentStyle?: { outerStyle?: StyleProp<ViewStyle>; innerStyle?: StyleProp<ViewStyle> };
}

/** A round picture to choose. */
export const ImageItem = ({
  source,
  type = 'image',
  label,
  actived = false,
  onPress,
  wrapperStyle,
  contentStyle: { outerStyle, innerStyle } = {},
}: ImageItemProps) => (
  <View style={[styles.centred, wrapperStyle]}>
    <Touchable
      accessibilityLabel={label}
      aria-selected={actived}
      style={[styles.centred, styles.outer, actived && styles.marked, outerStyle]}
      onPress={onPress}
    >
      {type === 'icon' ? (
        <Icon name={source as IconName} size={mixin.zoom(150)} />
      ) : (
        <View style={[styles.inner, innerStyle]}>
          <Image source={source} style={StyleSheet.absoluteFill} />
        </View>
      )}
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  outer: circle(mixin.zoom(115)),
  marked: { borderWidth: 2, borderColor: themes.color.red },
  inner: { ...circle(mixin.zoom(105)), overflow: 'hidden' },
});

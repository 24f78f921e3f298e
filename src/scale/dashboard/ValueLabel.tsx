import { Image, type ImageStyle } from 'expo-image';
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import type { Picture } from '@/app/config/pictures/picture';
import { Icon, mixin, themes, type IconName } from '@/ui';
import { apart } from './figures';
import { scaleColors } from './scaleColors';

export interface ValueLabelProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  iconName?: IconName;
  iconColor?: string;
  iconSize?: number;
  iconContainerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  imageSource?: Picture;
  imageStyle?: StyleProp<ImageStyle>;
  /** A number is rounded to `decimalPlace`; a text stands as it is. */
  value?: number | string;
  decimalPlace?: number;
  textSize?: number;
  valueStyle?: StyleProp<TextStyle>;
  unit?: string;
  unitTextStyle?: StyleProp<TextStyle>;
}

/** What rounds to nothing has no sign. */
const fixed = (value: number, digits: number) => value.toFixed(digits).replace(/^-(?=[0.]*$)/, '');

/** A figure with its unit, and with a title above or a sign before it. */
export function ValueLabel(props: ValueLabelProps) {
  const { title, iconName, imageSource, value = 0, decimalPlace = 1, textSize = 25, unit } = props;
  return (
    <View>
      {!!title && (
        <Text numberOfLines={1} style={[styles.title, props.titleStyle]}>
          {title}
        </Text>
      )}
      <View style={styles.row}>
        {imageSource && (
          <Image source={imageSource} contentFit="fill" style={[styles.image, props.imageStyle]} />
        )}
        {iconName && (
          <View style={[styles.icon, props.iconContainerStyle]}>
            <Icon
              name={iconName}
              size={props.iconSize ?? 25}
              color={props.iconColor}
              style={props.iconStyle}
            />
          </View>
        )}
        <Text
          style={[
            styles.figure,
            { fontSize: textSize, lineHeight: 1.2 * textSize },
            apart(value),
            props.valueStyle,
          ]}
        >
          {typeof value === 'number' ? fixed(value, decimalPlace) : value}
        </Text>
        {!!unit && (
          <Text
            style={[
              styles.unit,
              { fontSize: textSize / 2, top: textSize / 7 },
              props.unitTextStyle,
            ]}
          >
            {unit}
          </Text>
        )}
      </View>
    </View>
  );
}

const figure = {
  ...themes.face.Light,
  color: themes.color.normalTextColor,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  title: {
    ...mixin.lightFont(13, scaleColors.caption),
    lineHeight: mixin.fontSize(17),
    fontStyle: 'italic',
    textAlign: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  image: { width: 25, height: 25 },
  icon: { marginLeft: mixin.zoom(-10), left: mixin.zoom(2) },
  figure,
  unit: { ...figure, marginLeft: 1 },
});

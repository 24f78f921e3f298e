import { memo } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Touchable } from '../basics/Touchable';
import { thumbSlop } from '../basics/thumbSlop';
import { themes } from '../theme/themes';
import { glyph, type IconName } from './glyphs';
import { iconLabel } from './iconLabel';

export interface IconProps {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** What a screen reader says of a pressable icon, where the shape's own word won't do. */
  accessibilityLabel?: string;
  testID?: string;
}

/** A pictogram of the app. With `onPress` it is a button, without it a picture that screen readers pass over. */
export const Icon = memo(function Icon({
  name,
  size = 24,
  color = themes.color.black,
  style,
  onPress,
  accessibilityLabel,
  testID,
}: IconProps) {
  const { shape, solid } = glyph(name);
  const drawing = (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      {solid ? (
        <Path d={shape} fill={color} />
      ) : (
        <Path
          d={shape}
          stroke={color}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
  if (!onPress)
    return (
      <View
        style={style}
        testID={testID}
        aria-hidden={!accessibilityLabel}
        aria-label={accessibilityLabel}
      >
        {drawing}
      </View>
    );
  return (
    <Touchable
      style={style}
      testID={testID}
      onPress={onPress}
      accessibilityLabel={accessibilityLabel ?? iconLabel(name)}
      hitSlop={thumbSlop(size)}
    >
      {drawing}
    </Touchable>
  );
});

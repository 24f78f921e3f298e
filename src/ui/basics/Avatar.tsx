/*
 * Draws a round picture inside a touchable frame, or a grey disc with the `title` when there is no
 * source.
 */
import { Image, type ImageSource } from 'expo-image';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { themes } from '../theme/themes';
import { Touchable } from './Touchable';
import { thumbSlop } from './thumbSlop';

interface AvatarProps {
  /**
   * Null, undefined, an empty string and 0 all lead to the disc. A source that is given but fails
   * to load does not.
   */
  source?: ImageSource | string | number | null;
  /** Shown while there is no picture: a person's initials. */
  title?: string;
  size?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

/** The round picture of a person. */
export function Avatar({
  source,
  title,
  size = 48,
  onPress,
  style,
  accessibilityLabel,
}: AvatarProps) {
  // A size of 48 gives a radius of 24 and initials of 19.2. The caller's `style` is laid over
  // these measures on the frame only; the picture keeps them.
  const place = { width: size, height: size, borderRadius: size / 2 };
  const round = { ...place, overflow: 'hidden' } as const;
  const middle = { alignItems: 'center', justifyContent: 'center' } as const;
  const picture = source ? (
    <Image source={source} contentFit="cover" style={round} />
  ) : (
    <View style={[round, middle, { backgroundColor: '#6f7680' }]}>
      <Text
        style={{
          color: themes.color.white,
          ...themes.face.Medium,
          fontSize: size * 0.4,
        }}
      >
        {title}
      </Text>
    </View>
  );
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      hitSlop={thumbSlop(size)}
      style={[place, style]}
    >
      {picture}
    </Touchable>
  );
}

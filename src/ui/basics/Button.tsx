/*
 * Draws a pill with a title, whose colours follow `disabled` and whose opacity follows the press.
 * It sets a least height, not a fixed one, so a title of several lines makes it taller.
 */
import { Pressable, Text, type StyleProp, type ViewStyle } from 'react-native';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';

interface ButtonProps {
  title: string;
  onPress: () => void;
  /**
   * Stops presses and turns both the pill and its title grey.
   */
  disabled?: boolean;
  /**
   * Comes after the pill's own look and so wins over it; the title is not touched.
   */
  style?: StyleProp<ViewStyle>;
}

/** A button that says in words what it does. */
export const Button = ({ title, onPress, disabled = false, style }: ButtonProps) => (
  <Pressable
    role="button"
    disabled={disabled}
    onPress={onPress}
    style={({ pressed }) => [
      {
        alignItems: 'center',
        justifyContent: 'center',
        minHeight: 44,
        paddingHorizontal: 24,
        borderRadius: 22,
        backgroundColor: disabled ? '#d3d5d9' : themes.color.red,
        opacity: pressed ? 0.6 : 1,
      },
      style,
    ]}
  >
    <Text
      style={[
        mixin.mediumFont(themes.fontSize.middle, disabled ? '#555a63' : themes.color.white, 0.5),
        { lineHeight: mixin.fontSize(themes.fontSize.middle + 4), textAlign: 'center' },
      ]}
    >
      {title}
    </Text>
  </Pressable>
);

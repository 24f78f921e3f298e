/*
 * Draws a centred column of an optional pressable sign and lines of text, with the look picked by
 * one theme string. The theme sets the size and colour of the sign, while the text only asks
 * whether it is "white": bold and white then, light in the normal text colour otherwise. Lines
 * after the first move up a little, which takes back part of the column's gap.
 */
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon, mixin, themes, type IconName } from '@/ui';

interface OnboardingHeaderProps {
  icon?: IconName;
  /** One text a line. */
  labels?: readonly string[];
  style?: StyleProp<ViewStyle>;
  /** "gray", "white" for dark pictures, or the colour of a smaller icon. */
  theme?: string;
  onPress?: () => void;
}

const { zoom } = mixin;
const { white, normalTextColor } = themes.color;

/** What a page asks for: its sign over a line or two. */
export function OnboardingHeader({
  icon,
  labels = [],
  style,
  theme = 'gray',
  onPress = () => {},
}: OnboardingHeaderProps) {
  const isWhite = theme === 'white';
  // A theme that is neither key falls through to the ?? branch and serves as the colour itself:
  // "black", which GoalPage passes, gives a sign of zoom(54) in black.
  const sign = {
    gray: { size: zoom(70), color: 'rgba(32, 35, 44, 0.55)' },
    white: { size: 70, color: white },
  }[theme] ?? { size: zoom(54), color: theme };
  return (
    <View style={[styles.header, style]}>
      {icon && (
        <Pressable accessible={false} tabIndex={-1} onPress={onPress} testID="sign">
          <Icon name={icon} {...sign} />
        </Pressable>
      )}
      {labels.map((label, position) => (
        <Text
          key={position}
          style={[
            isWhite ? mixin.boldFont(15, white, 1) : mixin.lightFont(15, normalTextColor, 1),
            styles.line,
            position > 0 && styles.further,
          ]}
        >
          {label}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: zoom(10) },
  line: { lineHeight: zoom(20), textAlign: 'center' },
  further: { marginTop: -zoom(4) },
});

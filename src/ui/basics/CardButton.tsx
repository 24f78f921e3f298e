/*
 * Stacks centred labels over an optional icon inside one pressable card. The card has least sizes,
 * not fixed ones, so long labels can widen or heighten it, and `wrapperStyle` comes last and can
 * override its look.
 */
import { Text, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/glyphs';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { Touchable } from './Touchable';

interface CardButtonProps {
  /**
   * Each label is a line of its own, but they are spoken as one, joined by spaces; with no labels
   * the card passes no spoken name.
   */
  labels?: readonly string[];
  /**
   * Left out, it becomes an empty function, which `Touchable` still counts as a handler.
   */
  onPress?: () => void;
  icon?: IconName;
  iconSize?: number;
  wrapperStyle?: StyleProp<ViewStyle>;
}

const { middle } = themes.fontSize;

/** The large translucent card that sign-up pages show as their main action. */
export const CardButton = ({
  labels = [],
  onPress = () => {},
  icon,
  iconSize,
  wrapperStyle,
}: CardButtonProps) => (
  <Touchable
    onPress={onPress}
    accessibilityLabel={labels.join(' ') || undefined}
    style={[
      {
        alignItems: 'center',
        justifyContent: 'center',
        minWidth: 213,
        minHeight: 213,
        borderRadius: 11,
        backgroundColor: 'rgba(255, 255, 255, 0.6)',
      },
      wrapperStyle,
    ]}
  >
    {labels.map((label, position) => (
      <Text
        key={position}
        style={[
          mixin.lightFont(middle, themes.color.normalTextColor, 1),
          {
            lineHeight: mixin.fontSize(middle + 2),
            marginBottom: mixin.zoom(4),
            textAlign: 'center',
          },
        ]}
      >
        {label}
      </Text>
    ))}
    {icon && <Icon name={icon} size={iconSize} color="red" style={{ marginTop: mixin.zoom(10) }} />}
  </Touchable>
);

/*
 * Shows one of two icons according to `checked` and keeps no state: a press calls `onIconPress`,
 * and the mark changes once the caller passes another `checked`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import { themes } from '../theme/themes';
import { Touchable } from './Touchable';
import { thumbSlop } from './thumbSlop';

interface CheckBoxProps {
  checked: boolean;
  /**
   * At 24 points the pressable area reaches (44 - 24) / 2 = 10 beyond each edge.
   */
  size?: number;
  onIconPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** What is agreed to or chosen, for screen readers. */
  accessibilityLabel: string;
}

export const CheckBox = ({
  checked,
  size = 24,
  onIconPress,
  containerStyle,
  accessibilityLabel,
}: CheckBoxProps) => (
  <Touchable
    accessibilityRole="checkbox"
    aria-checked={checked}
    accessibilityLabel={accessibilityLabel}
    hitSlop={thumbSlop(size)}
    onPress={onIconPress}
    style={containerStyle}
  >
    <Icon name={checked ? 'checked' : 'unchecked'} size={size} color={themes.color.borderColor} />
  </Touchable>
);

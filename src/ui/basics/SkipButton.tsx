/*
 * Draws a round button around one translated word and lets it stretch into a pill when the word is
 * too long for the circle. `memo` spares a redraw while the properties stay the same, which a new
 * `onClick` function on each render of the parent would undo.
 */
import { memo } from 'react';
import { Text, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { textWidth } from '../theme/fittingSize';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { Touchable } from './Touchable';
import { thumbSlop } from './thumbSlop';

/**
 * Both numbers are unscaled: the height of the button and the font size of its word.
 */
const sizes = {
  small: { diameter: 34, label: 13 },
  default: { diameter: 48, label: 18 },
};

interface SkipButtonProps {
  onClick?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  size?: keyof typeof sizes;
}

/** The round grey button that passes over a step. It grows longer with its word, which every language reads at one size. */
export const SkipButton = memo(function SkipButton({
  onClick = () => {},
  containerStyle,
  size = 'default',
}: SkipButtonProps) {
  const { diameter, label } = size === 'small' ? sizes.small : sizes.default;
  const text = i18n.t('skip');
  const across = mixin.zoom(diameter);
  // Compared before scaling. The limit is 0.9 * 48 = 43.2 at the default size and 0.9 * 34 = 30.6
  // at the small one; a wider word gets padding at both sides, and the least width lets the button
  // grow.
  const isLong = textWidth(text) * label > 0.9 * diameter;
  return (
    <Touchable
      onPress={onClick}
      hitSlop={thumbSlop(across)}
      style={[
        {
          minWidth: across,
          height: across,
          paddingHorizontal: isLong ? 0.3 * across : 0,
          borderRadius: across / 2,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: themes.color.gray,
        },
        containerStyle,
      ]}
    >
      <Text style={mixin.lightFont(label, themes.color.white)}>{text}</Text>
    </Touchable>
  );
});

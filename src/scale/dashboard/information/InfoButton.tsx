/*
 * Draws a glyph on a round slate ground; without `onPress` it gets no accessibility label either
 * and serves as a mere sign.
 */
import { i18n } from '@/i18n/i18n';
import { Icon, mixin, Touchable } from '@/ui';
import { scaleColors } from '../scaleColors';

interface InfoButtonProps {
  size?: number;
  color?: string;
  onPress?: () => void;
}

export function InfoButton({ size = 18, color = 'white', onPress }: InfoButtonProps) {
  // Before zooming, the default size of 18 gives a disc of 24 around a glyph of 16.
  const side = mixin.zoom(size + 6);
  return (
    <Touchable
      accessibilityLabel={onPress && i18n.t('referenceValues')}
      hitSlop={10}
      onPress={onPress}
      style={{
        width: side,
        height: side,
        borderRadius: side / 2,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: scaleColors.slate,
      }}
    >
      <Icon name="oryneUserGuide" size={mixin.zoom(size - 2)} color={color} />
    </Touchable>
  );
}

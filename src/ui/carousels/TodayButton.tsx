import { Animated, Text } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { Touchable } from '../basics/Touchable';
import { thumbSlop } from '../basics/thumbSlop';
import { useAppearing } from '../overlays/useAppearing';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';

const { zoom } = mixin;

interface TodayButtonProps {
  width: number;
  shown: boolean;
  onPress?: () => void;
}

/** The way back to today, at the right edge of a carousel. */
export function TodayButton({ width, shown, onPress }: TodayButtonProps) {
  const { value, drawn } = useAppearing(shown, 700);
  if (!drawn) return null;
  const label = i18n.t('TODAY');
  return (
    <Animated.View
      style={{
        position: 'absolute',
        right: 0,
        width,
        height: zoom(60),
        alignItems: 'center',
        justifyContent: 'center',
        opacity: value,
      }}
    >
      <Touchable
        accessibilityLabel={label}
        onPress={onPress}
        hitSlop={thumbSlop(zoom(40))}
        style={{
          width: zoom(40),
          height: zoom(40),
          borderRadius: zoom(20),
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: themes.color.red,
        }}
      >
        <Text
          numberOfLines={1}
          style={[
            mixin.boldFont(label.length > 5 ? 6 : 10, themes.color.white),
            { lineHeight: zoom(12) },
          ]}
        >
          {label}
        </Text>
      </Touchable>
    </Animated.View>
  );
}

import { View, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { Touchable } from '../basics/Touchable';
import { thumbSlop } from '../basics/thumbSlop';
import { Icon } from '../icons/Icon';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';

type Sign = 'ring' | 'shake' | 'ringAndShake' | 'ring2x' | 'shake2x';

/** What a screen reader says of each sign. */
function label(sign: Sign): string {
  const ringTone = i18n.t('settingsLabel.ringTone');
  const vibrate = i18n.t('settingsLabel.vibrate');
  return {
    ring: ringTone,
    shake: vibrate,
    ringAndShake: `${ringTone}, ${vibrate}`,
    ring2x: `${ringTone} × 2`,
    shake2x: `${vibrate} × 2`,
  }[sign];
}

export interface AlertModeMenuProps<Mode> {
  /** The chosen way; another than those shown leaves all unmarked. */
  value?: Mode;
  /** Leaves out the ways that aren't in it. */
  supportModes?: readonly Mode[];
  /** Called for the chosen way too, which some pages take for a choice of silence. */
  onChange?: (mode: Mode) => void;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A row of the ways in which the watch can alert, the chosen one circled. */
export function AlertModeMenu<Mode extends number>({
  modes,
  value,
  supportModes,
  onChange = () => {},
  size = mixin.zoom(40),
  style,
}: AlertModeMenuProps<Mode> & { modes: readonly (readonly [Sign, Mode])[] }) {
  return (
    <View
      role="radiogroup"
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-around',
          height: mixin.zoom(40),
        },
        style,
      ]}
    >
      {modes
        .filter(([, mode]) => supportModes?.includes(mode) ?? true)
        .map(([sign, mode]) => (
          <Touchable
            key={sign}
            accessibilityRole="radio"
            aria-checked={mode === value}
            accessibilityLabel={label(sign)}
            hitSlop={thumbSlop(size)}
            onPress={() => onChange(mode)}
            style={{ marginHorizontal: mixin.zoom(7) }}
          >
            <Icon
              name={mode === value ? `${sign}Circle` : sign}
              color={mode === value ? themes.color.red : themes.color.black}
              size={size}
            />
          </Touchable>
        ))}
    </View>
  );
}

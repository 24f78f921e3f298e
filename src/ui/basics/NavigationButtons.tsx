/*
 * Turns four flags into a row of icons that share two handlers: going back and closing call
 * `onCancel`, going forward and confirming call `onOK`. With no flag set the row is empty but
 * still takes up its height.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import { themes } from '../theme/themes';

interface NavigationButtonsProps {
  prev?: boolean;
  next?: boolean;
  cancel?: boolean;
  confirm?: boolean;
  /** Pressed next or confirm. */
  onOK?: () => void;
  /** Pressed back or close. */
  onCancel?: () => void;
  /**
   * The row stays 39 high whatever this is, unless `style` says otherwise.
   */
  iconSize?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The row of round buttons that ends most pages and cards: up to three of back, forward, close and confirm. */
export function NavigationButtons({
  prev,
  next,
  cancel,
  confirm,
  onOK = () => {},
  onCancel = () => {},
  iconSize = 39,
  color = themes.color.black,
  style,
}: NavigationButtonsProps) {
  // The order here is the order on the page, and each name occurs once, so it can serve as the
  // key.
  const buttons = [
    prev && ({ name: 'prev', onPress: onCancel } as const),
    next && ({ name: 'next', onPress: onOK } as const),
    cancel && ({ name: 'close', onPress: onCancel } as const),
    confirm && ({ name: 'confirm', onPress: onOK } as const),
  ].filter((button) => !!button);
  // All four flags together draw nothing at all, not even the empty row.
  if (buttons.length > 3) return null;
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          alignSelf: 'center',
          alignItems: 'center',
          justifyContent: buttons.length === 2 ? 'space-between' : 'center',
          gap: 16,
          height: 39,
        },
        buttons.length === 2 && { width: 104 },
        style,
      ]}
    >
      {buttons.map(({ name, onPress }) => (
        <Icon key={name} name={name} size={iconSize} color={color} onPress={onPress} />
      ))}
    </View>
  );
}

/*
 * Draws a white card with a round icon badge, the caller's children and a confirm button, centred
 * on a translucent dark ground. It keeps no state and closes nothing: the handlers go straight to
 * the buttons, and the screen takes the card away by no longer drawing it. It fills its parent
 * through `flex: 1` and does not float, so its place in the tree decides what it covers.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { NavigationButtons } from '../basics/NavigationButtons';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/glyphs';
import { mixin } from '../theme/mixin';
import { SafeAreaStyles } from '../theme/pageStyles';
import { screenStyles } from '../theme/screenStyles';
import { themes } from '../theme/themes';

interface AlertCardViewProps {
  icon: IconName;
  iconColor: string;
  /**
   * Left out, it is 70% of the screen width: 280 on a screen of 400.
   */
  width?: DimensionValue;
  /** Shows a back button beside the confirm button. */
  prev?: boolean;
  onOK?: () => void;
  onCancel?: () => void;
}

/** A card with a coloured round badge, over a dimmed screen, that a screen draws itself. */
export const AlertCardView = ({
  icon,
  iconColor,
  width = screenStyles.width * 0.7,
  prev = false,
  onOK,
  onCancel,
  children,
}: PropsWithChildren<AlertCardViewProps>) => (
  <View role="alertdialog" aria-modal style={styles.dimmed}>
    <View style={styles.frame}>
      <View style={[styles.card, { width }]}>
        <View style={[styles.badge, { backgroundColor: iconColor }]}>
          <Icon name={icon} size={mixin.zoom(39)} color={themes.color.white} />
        </View>
        {children}
        <NavigationButtons
          iconSize={28}
          prev={prev}
          confirm
          onOK={onOK}
          onCancel={onCancel}
          style={styles.buttons}
        />
      </View>
    </View>
  </View>
);

/**
 * The frame's radius is the card's plus the padding, 10 + 12.5 = 22.5, which keeps the rim equally
 * wide round the corners. The badge is a circle because 23.5 is half of 47, and its negative
 * margin lifts it over the card's top edge.
 */
const styles = StyleSheet.create({
  dimmed: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: SafeAreaStyles.marginTop,
    backgroundColor: '#00000055',
  },
  frame: { padding: 12.5, borderRadius: 22.5, backgroundColor: '#ffffff55' },
  card: { alignItems: 'center', borderRadius: 10, backgroundColor: themes.color.white },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 47,
    height: 47,
    marginTop: -mixin.zoom(12),
    borderRadius: 23.5,
  },
  buttons: { marginVertical: mixin.zoom(10) },
});

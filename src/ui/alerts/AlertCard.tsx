/*
 * Draws one alert over the page: a veil, and centred on it either the caller's own element or a
 * title, a message and buttons. The card keeps no state. A button, a press on the veil and the
 * back key all end in `alertState.close`, after which it is still drawn with `open` false while
 * `appearing` fades it out.
 */
import { useEffect } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { onBackKey } from '@/platform/backKey';
import { CentredText } from '../basics/CentredText';
import { NavigationButtons } from '../basics/NavigationButtons';
import { mixin } from '../theme/mixin';
import { screenStyles } from '../theme/screenStyles';
import { themes } from '../theme/themes';
import { alertState, type ShownAlert } from './alertState';

interface AlertCardProps {
  card: ShownAlert;
  /** False while it fades away: nothing on it can be pressed any more. */
  open: boolean;
  /**
   * 0 is hidden and 1 is fully shown; it drives the opacity and, for 'slide', the position too.
   */
  appearing: Animated.Value;
}

/** Chinese and Japanese have no blanks between their words. */
const strayBlank = /([\u3000-\u9fff\uff00-\uff60]) (?=[\u3000-\u9fff])/g;

/**
 * Anything but an array gives an empty text. '一', '二', '三' become '一 二 三' and then '一二三': the
 * lookahead leaves the next character unconsumed, so it can begin the following match. 'OK 二'
 * keeps its blank, since K is outside the ranges.
 */
const joined = (fragments: unknown) =>
  Array.isArray(fragments) ? fragments.join(' ').replace(strayBlank, '$1') : '';

export function AlertCard({ card, open, appearing }: AlertCardProps) {
  const { options } = card;
  const { backgroundStyle, animationType } = options.style ?? {};
  const close = () => alertState.close(card);
  /** Only once: a second press may be on its way while the card goes. */
  const answer = (call?: () => void) => {
    // The first press has emptied the state or let another card in, so a second one ends here
    // before the call.
    if (alertState.shown() !== card) return;
    call?.();
    // Comes after the call, which may open another alert. `close` then finds a different card
    // shown and leaves it alone.
    close();
  };
  // Listens only while the card is open, so a fading card no longer reacts to the back key. This
  // way out runs `onClose`, but not `onCancel`.
  useEffect(() => {
    if (!open) return;
    return onBackKey(() => {
      alertState.close(card);
      return true;
    });
  }, [card, open]);

  // Starts a full screen height below its place: on a height of 800, a value of 0.5 leaves it 400
  // too low.
  const slide = {
    transform: [
      {
        translateY: appearing.interpolate({
          inputRange: [0, 1],
          outputRange: [screenStyles.height, 0],
        }),
      },
    ],
  };
  const title = joined(options.labels);
  const message = joined(options.message);
  return (
    <Animated.View
      pointerEvents={open ? 'box-none' : 'none'}
      style={[StyleSheet.absoluteFill, { opacity: appearing }]}
    >
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={options.shouldCloseOnOverlayPress ? close : undefined}
        style={[StyleSheet.absoluteFill, styles.veil, backgroundStyle]}
      />
      <Animated.View
        role="alertdialog"
        aria-modal
        aria-label={title || undefined}
        pointerEvents="box-none"
        style={[StyleSheet.absoluteFill, styles.centred, animationType === 'slide' && slide]}
      >
        {options.modal ?? (
          <View style={styles.card}>
            <CentredText style={styles.title}>{title}</CentredText>
            {!!message && (
              <CentredText style={[styles.title, styles.message]}>{message}</CentredText>
            )}
            <NavigationButtons
              style={styles.buttons}
              confirm={options.confirm}
              cancel={options.cancel}
              onOK={() => answer(options.onConfirm)}
              onCancel={() => answer(options.onCancel)}
            />
          </View>
        )}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.9)' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  // The veil lets the page through, which may have its own words in the middle.
  card: {
    alignItems: 'center',
    paddingVertical: mixin.zoom(24),
    borderRadius: mixin.zoom(16),
    backgroundColor: themes.color.white,
  },
  title: {
    ...mixin.regularFont(21, themes.color.normalTextColor, 1),
    lineHeight: mixin.line(21, 25),
    paddingHorizontal: mixin.zoom(25),
  },
  message: { marginTop: mixin.zoom(10), fontSize: mixin.fontSize(15) },
  buttons: { marginTop: mixin.zoom(30) },
});

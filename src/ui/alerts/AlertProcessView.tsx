/*
 * Draws a card that leads through work in steps, with lines of text, an optional warning icon,
 * buttons and a spinner. The properties describe a step, while buttons and spinner live in state
 * so that confirm can start the spinner by itself. Each render compares the properties with those
 * of the current step: a difference begins the next step and resets both, and an equal set leaves
 * a running spinner alone.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { CentredText } from '../basics/CentredText';
import { NavigationButtons } from '../basics/NavigationButtons';
import { Icon } from '../icons/Icon';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { APVNavigationStyle } from './APVNavigationStyle';

/** A line of the card: a text, or one with a style of its own. */
export type ProcessLine = string | { value: string; styles?: StyleProp<TextStyle> };

export interface AlertProcessViewProps {
  contents?: readonly ProcessLine[];
  navigationStyle?: APVNavigationStyle;
  onConfirm?: () => void;
  onCancel?: () => void;
  /** Confirm turns the spinner on before it calls. */
  needLoading?: boolean;
  isShowWarning?: boolean;
  isShowActivityIndicator?: boolean;
  /** Least room beside the card. */
  horizontalPadding?: number;
  /** Space above every line after the first. */
  textPadding?: number;
}

/**
 * What makes up a step. Handlers and paddings stay out, because an owner that passes a new arrow
 * function at each render would otherwise stop the spinner.
 */
type Look = Pick<
  AlertProcessViewProps,
  'contents' | 'navigationStyle' | 'isShowWarning' | 'isShowActivityIndicator'
>;

/**
 * A new array with the same strings is the same step. Lines that are objects compare by identity,
 * so one built anew in each render of the owner counts as a new step and resets the spinner; keep
 * such an object outside the render.
 */
const sameLook = (a: Look, b: Look) =>
  a.navigationStyle === b.navigationStyle &&
  a.isShowWarning === b.isShowWarning &&
  a.isShowActivityIndicator === b.isShowActivityIndicator &&
  a.contents?.length === b.contents?.length &&
  (a.contents ?? []).every((line, position) => line === b.contents?.[position]);

/**
 * A card over a dimmed screen that leads through some work. It never closes itself. Its owner steps on by drawing it
 * with other properties; the spinner that confirm turned on stays until then.
 */
export function AlertProcessView({
  contents,
  navigationStyle,
  onConfirm,
  onCancel,
  needLoading = false,
  isShowWarning,
  isShowActivityIndicator,
  horizontalPadding = 30,
  textPadding = 10,
}: AlertProcessViewProps) {
  const given = { contents, navigationStyle, isShowWarning, isShowActivityIndicator };
  const [look, setLook] = useState<Look>(given);
  // Only the first step falls back to both buttons.
  const [buttons, setButtons] = useState<APVNavigationStyle | undefined>(
    navigationStyle ?? APVNavigationStyle.BOTH,
  );
  const [busy, setBusy] = useState(!!isShowActivityIndicator);
  // Setting state during the render makes React start this component over before anything is
  // painted, so the old buttons never appear beside the new lines. `setLook` is what ends the
  // repetition: the next pass finds both looks equal.
  if (!sameLook(given, look)) {
    setLook(given);
    // No fallback here: a later step without a style shows no buttons at all.
    setButtons(navigationStyle);
    setBusy(!!isShowActivityIndicator);
  }

  const confirm = () => {
    // Holds back confirm only; cancel still works while the spinner turns. Without `needLoading`
    // the card does not become busy, and each press calls.
    if (busy) return;
    if (needLoading) setBusy(true);
    onConfirm?.();
  };

  // The first line stands 5 below the warning icon, or 20 below the card's edge without one. The
  // spinner lies over everything but lets presses through to the buttons.
  return (
    <View role="alertdialog" aria-modal aria-busy={busy} style={styles.dimmed}>
      <View style={[styles.card, { marginHorizontal: horizontalPadding }]}>
        <View style={busy && styles.waiting}>
          {isShowWarning && (
            <Icon
              name="warning"
              size={mixin.zoom(40)}
              color={themes.color.red}
              style={styles.warning}
            />
          )}
          {contents?.map((line, position) => (
            <CentredText
              key={position}
              style={[
                styles.line,
                { marginTop: position ? textPadding : isShowWarning ? 5 : 20 },
                typeof line !== 'string' && line.styles,
              ]}
            >
              {typeof line === 'string' ? line : line.value}
            </CentredText>
          ))}
        </View>
        <NavigationButtons
          style={styles.buttons}
          cancel={!!buttons && buttons !== APVNavigationStyle.CONFIRM}
          confirm={!!buttons && buttons !== APVNavigationStyle.CANCEL}
          onOK={confirm}
          onCancel={onCancel}
        />
      </View>
      {busy && (
        <View pointerEvents="none" style={styles.spinner}>
          <ActivityIndicator size="large" color={themes.color.black} />
        </View>
      )}
    </View>
  );
}

const middle = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  dimmed: {
    ...StyleSheet.absoluteFill,
    ...middle,
    zIndex: 100,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { width: '80%', borderRadius: 30, backgroundColor: themes.color.white },
  waiting: { opacity: 0.25 },
  warning: { alignSelf: 'center', marginTop: 10 },
  line: {
    marginHorizontal: 20,
    color: themes.color.black,
    ...themes.face.Regular,
    fontSize: 16,
    lineHeight: 20,
  },
  buttons: { marginVertical: 10 },
  spinner: { ...StyleSheet.absoluteFill, ...middle },
});

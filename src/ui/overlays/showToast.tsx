/*
 * Lays a text on the pile of toasts, which `ToastColumn` draws, and sets a timer that removes it
 * by its key. Each toast has its own timer, so several can be up at once.
 */
import { Animated, StyleSheet } from 'react-native';
import { CentredText } from '../basics/CentredText';
import { screenStyles } from '../theme/screenStyles';
import { themes } from '../theme/themes';
import { toasts } from './layers';
import { useAppearing } from './useAppearing';

/** Shows a text for that many milliseconds, then takes this very text off and says so. */
export function showToast(text: string, duration: number, done?: () => void): void {
  // Leaves before the timer is set, so `done` isn't called for an empty text.
  if (!text) return;
  const key = toasts.add(<Toast text={text} />);
  setTimeout(() => {
    // Removed before `done` runs, so a toast shown from there doesn't meet this one.
    toasts.remove(key);
    done?.();
  }, duration);
}

function Toast({ text }: { text: string }) {
  // Constantly true: the toast fades in, but goes at once when its key is removed.
  const { value } = useAppearing(true, 120);
  return (
    <Animated.View
      role="status"
      accessibilityLiveRegion="polite"
      style={[styles.box, { opacity: value }]}
    >
      <CentredText style={styles.text}>{text}</CentredText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 45,
    maxWidth: screenStyles.width * 0.7 + 40,
    justifyContent: 'center',
    paddingVertical: 5,
    paddingHorizontal: 20,
    borderRadius: 10,
    backgroundColor: themes.color.black,
  },
  text: {
    color: themes.color.white,
    ...themes.face.Regular,
    fontSize: 16,
    lineHeight: 25,
  },
});

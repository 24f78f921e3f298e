import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { themes } from '../theme/themes';
import { OverlayStack, type ShownOverlay } from './OverlayStack';

let shown: ShownOverlay[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

/** A layer over the whole screen with a large spinner, for work that nothing may interrupt. */
export function LoadingActivityIndicator() {
  return (
    <View style={styles.layer}>
      <View style={styles.plate}>
        <ActivityIndicator size="large" color={themes.color.black} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  // Keeps the spinner in sight on pages of any colour.
  plate: { padding: 20, borderRadius: 16, backgroundColor: themes.color.white },
});

/** Shows a layer; with a time-out it goes by itself. Only the latest time-out counts. */
LoadingActivityIndicator.show = (timeout = -1): void => {
  LoadingActivityIndicator.cancelTimer();
  const own = OverlayStack.show(<LoadingActivityIndicator />);
  shown.push(own);
  if (timeout !== -1) timer = setTimeout(own.hide, timeout);
};

/** Takes its own newest layer off, whatever else lies above. */
LoadingActivityIndicator.hide = (): void => {
  LoadingActivityIndicator.cancelTimer();
  shown = shown.filter((layer) => layer.isShown());
  shown.pop()?.hide();
};

LoadingActivityIndicator.cancelTimer = (): void => {
  clearTimeout(timer);
  timer = undefined;
};

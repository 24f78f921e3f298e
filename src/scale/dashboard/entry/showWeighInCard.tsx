/*
 * Shows the weigh-in form as a dialog in the overlay stack. The module keeps the latest overlay,
 * and a call made while that one is still shown returns without adding a second.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView, themes } from '@/ui';
import { OverlayStack, type ShownOverlay } from '@/ui/overlays/OverlayStack';
import { useClosing } from '@/ui/overlays/useClosing';
import { ScaleAddWeightMeasurementPage } from '../ScaleAddWeightMeasurementPage';

function ScaleAddWeightMeasurementContent({ onClose }: { onClose: () => void }) {
  useClosing(onClose);
  return (
    <SafeAreaView style={styles.backdrop}>
      <View role="dialog" aria-modal style={styles.card}>
        <ScaleAddWeightMeasurementPage isComponent onClose={onClose} />
      </View>
    </SafeAreaView>
  );
}

let card: ShownOverlay | undefined;

/** Lays the form over the screen, once. */
export function showWeighInCard(): void {
  if (card?.isShown()) return;
  // The arrow reads `own` when the form closes, by which time it has been assigned. It hides the
  // overlay it was made for, whatever `card` holds by then.
  const own: ShownOverlay = OverlayStack.show(
    <ScaleAddWeightMeasurementContent onClose={() => own.hide()} />,
  );
  card = own;
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  card: {
    height: 500,
    flexShrink: 1,
    marginHorizontal: 10,
    borderRadius: 20,
    backgroundColor: themes.color.white,
  },
});

import { OverlayStack, type ShownOverlay } from '../overlays/OverlayStack';
import { AlertProcessView, type ProcessLine } from './AlertProcessView';
import type { APVNavigationStyle } from './APVNavigationStyle';

/** The process card on the overlay stack. It stays until it is hidden. */
export const AlertProcessViewTool = {
  show: (
    contents: readonly ProcessLine[],
    navigationStyle?: APVNavigationStyle,
    onConfirm = () => {},
    onCancel = () => {},
    needLoading = false,
  ): ShownOverlay =>
    OverlayStack.show(
      <AlertProcessView {...{ contents, navigationStyle, onConfirm, onCancel, needLoading }} />,
    ),

  hide: (): void => OverlayStack.hide(),
};

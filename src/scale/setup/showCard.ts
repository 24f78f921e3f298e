import type { ProcessLine } from '@/ui/alerts/AlertProcessView';
import { AlertProcessViewTool } from '@/ui/alerts/AlertProcessViewTool';
import { APVNavigationStyle } from '@/ui/alerts/APVNavigationStyle';
import type { ShownOverlay } from '@/ui/overlays/OverlayStack';

let card: ShownOverlay | undefined;

/** A card whose confirm is the only way on. A second press that asks for it finds it there already. */
export function showCard(lines: readonly ProcessLine[], onConfirm = () => {}): void {
  if (card?.isShown()) return;
  const own = AlertProcessViewTool.show(lines, APVNavigationStyle.CONFIRM, () => {
    if (!own.isShown()) return;
    own.hide();
    onConfirm();
  });
  card = own;
}

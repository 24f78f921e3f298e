/*
 * Computes a panel's corner from the trigger's box: a side is chosen first, then the result is
 * pushed back within the margins.
 */
import type { MenuPlacement } from './MenuContext';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const margin = 8;
const between = (least: number, value: number, most: number) =>
  Math.max(least, Math.min(value, most));

/** Where a panel of that size lies: at what was pressed, and always inside the window. */
export function placePanel(
  anchor: Box,
  panel: { width: number; height: number },
  window: { width: number; height: number },
  placement: MenuPlacement,
): { left: number; top: number } {
  const above = anchor.y - panel.height - margin;
  const below = anchor.y + anchor.height + margin;
  const fitsBelow = below + panel.height + margin <= window.height;
  // `top` and `bottom` switch sides when theirs lacks room; the other side isn't tested, as the
  // limits below correct it.
  const top = {
    over: anchor.y,
    top: above >= margin ? above : below,
    bottom: fitsBelow ? below : above,
  }[placement];
  const left = placement === 'over' ? anchor.x : anchor.x + (anchor.width - panel.width) / 2;
  // The outer `Math.max` keeps the limits in order: a panel 375 wide in a window of 375 gets 8,
  // not -8.
  return {
    left: between(margin, left, Math.max(margin, window.width - panel.width - margin)),
    top: between(margin, top, Math.max(margin, window.height - panel.height - margin)),
  };
}

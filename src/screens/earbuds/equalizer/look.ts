export const colors = { on: '#b50000', off: '#5c5c5c', other: '#9b9b9b', grid: '#d9d9d9' };

/** Beside the curve's frame. */
export const MARGIN = 20;

/** Where a band stands across the window, in the curve and among the sliders. */
export const bandX = (band: number, width: number): number =>
  width / 2 + ((band - 2) * (width - 2 * MARGIN) * 13) / 70;

import { scaleLinear, type ScaleLinear } from 'd3-scale';

export interface ChartPoint {
  x: number;
  y: number;
}

export interface ReadOut {
  /** Label of the point last picked. */
  label: string;
  /** The point that the bubble shows, if it is shown. */
  bubble: { x: string; y: string | number; locationX: number } | null;
}

export interface ReadOutLabels {
  xFormatLabel: (x: number) => string;
  yFormatLabel: (y: number) => string | number;
}

export const nothingRead: ReadOut = { label: '', bubble: null };

/** Room beside the first and the last point. */
const side = 20;

/** Places of the points across the read-out; a finger beyond the ends is on the last point there. */
export const readOutScale = (domain: readonly [number, number], width: number) =>
  scaleLinear([...domain], [side, width - side]).clamp(true);

/** The read-out with the finger at this place: the same one, unless the finger is on another point. */
export function readAt(
  before: ReadOut,
  position: number,
  scale: ScaleLinear<number, number>,
  data: readonly ChartPoint[],
  { xFormatLabel, yFormatLabel }: ReadOutLabels,
): ReadOut {
  const index = Math.round(scale.invert(position));
  const point = data[index];
  const label = point ? xFormatLabel(point.x) : before.label;
  if (!point || label === before.label) return before;
  if (point.y === 0) return before.bubble ? { label, bubble: null } : before;
  return { label, bubble: { x: label, y: yFormatLabel(point.y), locationX: scale(index) } };
}

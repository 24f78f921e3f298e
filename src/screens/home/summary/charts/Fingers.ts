import type { Range } from './axes';

/** A finger's place, from the left of where the range begins in the plot. */
export interface Finger {
  x: number;
  y: number;
}

export interface Sight {
  /** What is in sight, and all there is. */
  range: Range;
  whole: Range;
  /** How wide the range is drawn. */
  width: number;
  /** The smallest span; without one there is no zoom. */
  closest?: number;
}

/** What a move comes to: a value to mark, or another range. */
export type Gesture = { mark?: number; range?: Range };

export const valueAt = (x: number, { range: [lo, hi], width }: Sight): number =>
  lo + (x / width) * (hi - lo);

function within(lo: number, span: number, [least, most]: Range): Range {
  if (span >= most - least) return [least, most];
  if (lo + span > most) return [most - span, most];
  return [Math.max(lo, least), Math.max(lo, least) + span];
}

const apart = (one: Finger, other: Finger) => Math.hypot(one.x - other.x, one.y - other.y);

/** Follows the fingers on a chart from the first touch to the release: one reads or pans, two zoom. */
export class Fingers {
  private last: readonly Finger[] = [];
  private centre = 0;

  move(fingers: readonly Finger[], sight: Sight): Gesture {
    const before = this.last;
    this.last = fingers;
    const [one, other, third] = fingers;
    const [oneBefore, otherBefore] = before;
    if (fingers.length !== before.length && one && other) this.centre = (one.x + other.x) / 2;
    if (fingers.length !== before.length || !one || !oneBefore || third) return {};

    const { range, whole, width, closest = Infinity } = sight;
    const span = range[1] - range[0];
    if (other && otherBefore) {
      const zoomed = span + ((apart(oneBefore, otherBefore) - apart(one, other)) * span) / width;
      if (zoomed < closest) return {};
      return {
        range: within(valueAt(this.centre, sight) - (this.centre / width) * zoomed, zoomed, whole),
      };
    }
    if (span >= whole[1] - whole[0]) return { mark: valueAt(one.x, sight) };
    return { range: within(range[0] - ((one.x - oneBefore.x) * span) / width, span, whole) };
  }

  release(): void {
    this.last = [];
  }
}

import { ACTTYPE, type ActivityName } from '@/app/config/activityTypes';
import { mixin } from '@/ui/theme/mixin';

export const ringWidth = mixin.zoom(6);

/** A circle's radius and the place of its box. */
export interface Place {
  radius: number;
  top: number;
  left: number;
}

/**
 * Places the circles around the steps, in the middle of an area of that size. With the body temperature there is one more,
 * at the top.
 */
export function placeCircles(
  width: number,
  height: number,
  withTemperature: boolean,
): Record<ActivityName, Place> {
  const gap = mixin.zoom(8);
  const isUpright = height > width;
  const large = isUpright
    ? 0.2 * width - (withTemperature ? 11 : 0)
    : (withTemperature ? 0.16 : 0.2) * height;
  const middle = 0.8 * large;
  const small = 0.8 * middle;

  const first = withTemperature ? 1.5 * middle : gap;
  const second = withTemperature ? first + small : small;
  const third = withTemperature ? second + large + 1.1 * gap : small + 1.5 * large;
  const fourth = withTemperature ? third + large + gap : 2 * small + 1.5 * large + gap;
  const spare = height - fourth - 2 * (middle + ringWidth);
  const begin = Math.max(spare / 2, 0);

  const inset = (width - 2 * (2 * small + large)) / 4;
  const insetOfFirst = (withTemperature ? 1 : 0.9) * inset;
  const place = (radius: number, top: number, left: number): Place => ({
    radius,
    top: begin + top,
    left,
  });
  const centred = (radius: number, top: number) =>
    place(radius, top, width / 2 - radius - ringWidth);
  const right = (top: number, from: number) =>
    place(small, top, width - from - 2 * (small + ringWidth));
  return {
    [ACTTYPE.BODY_TEMPERATURE]: centred(middle, 0),
    [ACTTYPE.DURATION]: place(small, first, insetOfFirst),
    [ACTTYPE.CAL]: right(first, insetOfFirst),
    [ACTTYPE.STEPS]: centred(large, second),
    [ACTTYPE.DISTANCE]: place(small, third, inset),
    [ACTTYPE.SLEEP]: right(third, inset),
    [ACTTYPE.HRATE]: centred(middle, fourth),
  };
}

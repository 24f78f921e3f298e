import { ACTTYPE, type ActivityName } from '@/app/config/activityTypes';
import { mixin } from '@/ui/theme/mixin';

export const ringWidth = mixin.zoom(6);

/** A circle's radius and the place of its box. */
export interface Place {
  radius: number;
  top: number;
  left: number;
}

/** Seven circles in little height: three share the middle, and those beside them take the room that is left there. */
function inColumns(width: number, height: number): Record<ActivityName, Place> {
  const inMiddle = height / 6;
  const beside = Math.min(inMiddle, (width - 2 * inMiddle) / 4 - ringWidth);
  const aside = (width / 2 + inMiddle) / 2;
  const around = (outer: number, x: number, y: number): Place => ({
    radius: outer - ringWidth,
    top: height / 2 + y - outer,
    left: width / 2 + x - outer,
  });
  const apart = beside + ringWidth / 2;
  return {
    [ACTTYPE.BODY_TEMPERATURE]: around(inMiddle, 0, -2 * inMiddle),
    [ACTTYPE.DURATION]: around(beside, -aside, -apart),
    [ACTTYPE.CAL]: around(beside, aside, -apart),
    [ACTTYPE.STEPS]: around(inMiddle, 0, 0),
    [ACTTYPE.DISTANCE]: around(beside, -aside, apart),
    [ACTTYPE.SLEEP]: around(beside, aside, apart),
    [ACTTYPE.HRATE]: around(inMiddle, 0, 2 * inMiddle),
  };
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
  if (withTemperature && !isUpright) return inColumns(width, height);
  const large = isUpright ? 0.2 * width - (withTemperature ? 11 : 0) : 0.2 * height;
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

interface Point {
  x: number;
  y: number;
}

/** 0 degrees are at the top, and angles grow clockwise. */
export function polarToCartesian(cx: number, cy: number, radius: number, angle: number): Point {
  const radians = ((angle - 90) * Math.PI) / 180;
  return { x: cx + radius * Math.cos(radians), y: cy + radius * Math.sin(radians) };
}

const arc = (from: Point, radius: number, large: boolean, clockwise: boolean, to: Point) =>
  ['M', from.x, from.y, 'A', radius, radius, 0, Number(large), Number(clockwise), to.x, to.y].join(
    ' ',
  );

/** The path from the end of the arc back to its start. */
export const describeArc = (cx: number, cy: number, radius: number, start: number, end: number) =>
  arc(
    polarToCartesian(cx, cy, radius, end),
    radius,
    end - start > 180,
    false,
    polarToCartesian(cx, cy, radius, start),
  );

/** The path from the start of the arc clockwise to its end. */
export const describeArcl = (cx: number, cy: number, radius: number, start: number, end: number) =>
  arc(
    polarToCartesian(cx, cy, radius, start),
    radius,
    Math.abs(start - end) > 180,
    true,
    polarToCartesian(cx, cy, radius, end),
  );

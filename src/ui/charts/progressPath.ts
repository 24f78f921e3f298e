import { polarToCartesian } from '@/app/utils/drawing/arcs';

/** A part of a full turn less, so that a full ring is no arc from a point to itself. */
const gap = 0.01;

/** In degrees, for a rate of 100. */
export const progressAngle = (rate: number): number => (rate > 0 ? ((rate - gap) / 100) * 360 : 0);

/** The arc of a ring from the top clockwise. */
export function arcPath(centre: number, radius: number, angle: number): string {
  const { x, y } = polarToCartesian(centre, centre, radius, angle);
  const large = angle <= 180 ? 0 : 1;
  return `M ${centre} ${centre} m 0 ${-radius} A ${radius} ${radius} 0 ${large} 1 ${x} ${y}`;
}

export const progressPath = (centre: number, radius: number, rate: number): string =>
  arcPath(centre, radius, progressAngle(rate));

import { polarToCartesian } from '@/app/utils/drawing/arcs';

/** A part of a full turn less, so that a full ring is no arc from a point to itself. */
const gap = 0.01;

/** The arc of a ring from the top clockwise, as far as the rate of 100 goes. */
export function progressPath(centre: number, radius: number, rate: number): string {
  const angle = rate > 0 ? ((rate - gap) / 100) * 360 : 0;
  const end = polarToCartesian(centre, centre, radius, angle);
  const large = angle <= 180 ? 0 : 1;
  return [
    'M',
    centre,
    centre,
    'm',
    0,
    -radius,
    'A',
    radius,
    radius,
    0,
    large,
    1,
    end.x,
    end.y,
  ].join(' ');
}

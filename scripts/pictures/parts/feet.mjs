/*
 * Draws one foot and places it twice, the second time mirrored.
 */
import { circle, ellipse, group, path } from '../kit/svg.mjs';

/**
 * Centre x, y and radii of each toe, big toe first. The nails derive from them: the big one is 6.6
 * by 5.4, moved up 6.3.
 */
const toes = [
  [17, -74, 12, 15],
  [-3, -78, 8, 11],
  [-17, -72, 7.2, 10],
  [-29, -63, 6.6, 9],
  [-38, -51, 6, 8],
];

/** Two bare feet from above, each about 80 by 170, `gap` apart. */
export const feet = (art, gap = 140, { light = '#f1f5f9', shade = '#9fb1c5' } = {}) => {
  const skin = art.linear([light, shade], [0.2, 0, 0.6, 1]);
  const foot = [
    path(
      'M30-52C34-30 24-14 25 8 26 34 30 52 22 70 14 86-12 86-19 70-26 52-20 32-27 10-34-12-46-28-42-42-36-58-18-64 2-65 18-66 28-62 30-52z',
      {
        fill: skin,
      },
    ),
    toes.map(([x, y, rx, ry]) => ellipse(x, y, rx, ry, { fill: skin })),
    toes.map(([x, y, rx, ry]) =>
      ellipse(x, y - ry * 0.42, rx * 0.55, ry * 0.36, { fill: '#fff', 'fill-opacity': 0.45 }),
    ),
    path('M-16 58C-8 44 12 44 18 58', {
      fill: 'none',
      stroke: shade,
      'stroke-opacity': 0.5,
      'stroke-width': 2,
      'stroke-linecap': 'round',
    }),
    circle(-2, -30, 22, { fill: '#fff', 'fill-opacity': 0.08 }),
  ];
  // Transforms work from right to left, so the mirroring also flips the turn and both big toes
  // point inwards.
  return [
    group({ transform: `translate(${-gap / 2} 0) rotate(-5)` }, foot),
    group({ transform: `translate(${gap / 2} 0) scale(-1 1) rotate(-5)` }, foot),
  ];
};

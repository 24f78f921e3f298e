/*
 * Builds a decorative grid of 25 by 25 cells from a seeded number sequence, so the same seed gives
 * the same picture. It carries no data.
 */
import { path, rect } from './svg.mjs';

const size = 25;
/**
 * Keeps 8 by 8 cells free at three corners: the 7 of the corner mark and one blank.
 */
const isCorner = (x, y) => (x < 8 && y < 8) || (x > size - 9 && y < 8) || (x < 8 && y > size - 9);

/** Something that looks like a code to scan; `seed` makes each one its own. */
export const scanCode = (x, y, width, { seed = 7, colour = '#000', ground = '#fff' } = {}) => {
  const cell = width / size;
  let state = seed * 7919;
  // A seed of 0 would stay at 0 and fill every cell outside the corners.
  const next = () => (state = (state * 48271) % 2147483647) / 2147483647;
  let d = '';
  for (let row = 0; row < size; row++) {
    for (let column = 0; column < size; column++) {
      if (next() < 0.48 && !isCorner(column, row)) d += `M${column} ${row}h1v1h-1z`;
    }
  }
  // The middle square runs the other way round, which cuts a hole under the default fill rule.
  const corner = (left, top) =>
    `M${left} ${top}h7v7h-7zM${left + 1} ${top + 1}v5h5v-5zM${left + 2} ${top + 2}h3v3h-3z`;
  d += corner(0, 0) + corner(size - 7, 0) + corner(0, size - 7);
  const margin = cell * 1.6;
  return [
    rect(
      x - width / 2 - margin,
      y - width / 2 - margin,
      width + 2 * margin,
      width + 2 * margin,
      cell,
      {
        fill: ground,
      },
    ),
    path(d, {
      fill: colour,
      'shape-rendering': 'crispEdges',
      transform: `translate(${x - width / 2} ${y - width / 2}) scale(${cell.toFixed(4)})`,
    }),
  ];
};

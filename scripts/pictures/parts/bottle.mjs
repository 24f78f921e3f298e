import { circle, group, path, rect } from '../kit/svg.mjs';

/** The smart bottle, 90 wide and 260 high around 0, 0. */
export const bottle = (art) =>
  group(
    {},
    rect(-24, -130, 48, 34, 9, { fill: art.across(['#0b0c0e', '#5d636c', '#24272c', '#0b0c0e']) }),
    rect(-30, -100, 60, 12, 4, { fill: art.across(['#5b6068', '#ffffff', '#a4a9b1', '#5b6068']) }),
    path(
      'M-30-89H30C42-80 45-70 45-54V112C45 124 38 130 26 130H-26C-38 130-45 124-45 112V-54C-45-70-42-80-30-89z',
      {
        fill: art.across([
          ['#0e3c41', 0],
          ['#2b8d92', 0.2],
          ['#1b6a70', 0.5],
          ['#0c3438', 1],
        ]),
      },
    ),
    path('M-31-70C-34-66-35-60-35-52V100C-35 108-27 108-27 100V-56C-27-66-28-72-31-70z', {
      fill: '#fff',
      'fill-opacity': 0.28,
    }),
    rect(-45, 86, 90, 5, 0, { fill: '#d8262c' }),
    circle(0, 14, 15, {
      fill: 'none',
      stroke: '#bff3ee',
      'stroke-opacity': 0.9,
      'stroke-width': 3,
    }),
    path('M0 5c-4 5-6 8-6 11.5a6 6 0 0 0 12 0C6 13 4 10 0 5z', { fill: '#bff3ee' }),
  );

/*
 * Draws a single earbud and an open charging case from fixed outlines, with shared highlights and
 * one shared mark. The right earbud is the left one flipped; its mark is flipped back about x =
 * -4, since -8 - (-4) is -4 again, so it keeps its place and its reading direction. In the case,
 * paint order gives the depth: lid, hinge and wells come first, then the earbuds, then the front
 * body. The earbuds end near y = 14 and the body starts at 12, so it hides their cut lower edge. A
 * falsy `charge` leaves out the lamp and its halo.
 */
import { roundedPath } from '../kit/paint.mjs';
import { circle, ellipse, group, line, path, rect } from '../kit/svg.mjs';

/**
 * A white highlight that starts at the given opacity in the upper left and has faded to nothing at
 * the lower right. It is laid over a shape that is already painted, so the colour underneath shows
 * through and one helper serves housing, stem, lid and front alike. The opacity sets how glossy
 * the part looks: 0.75 on the housing of an earbud, 0.4 on its stem and 0.22 on the broad front of
 * the case. Inside a flipped group the highlight is flipped too, so on a right earbud it starts at
 * the upper right.
 */
const light = (art, opacity) =>
  art.linear(
    [
      ['#fff', 0, opacity],
      ['#fff', 1, 0],
    ],
    [0, 0, 0.8, 1],
  );

/** One earbud, about 110 wide and 150 high around 0, 0; the right one is the left one's mirror. */
export const earbud = (art, side = 'left') =>
  group(
    { transform: side === 'right' ? 'scale(-1 1)' : undefined },
    // The silicone tip, behind the housing.
    group(
      { transform: 'translate(38 -52) rotate(-22)' },
      rect(-16, -12, 26, 25, 8, { fill: art.linear(['#4a4f57', '#16181b']) }),
      ellipse(10, 0, 15, 25, {
        fill: art.radial(
          [
            ['#9aa1ab', 0],
            ['#5b616b', 0.5],
            ['#24272c', 1],
          ],
          [0.4, 0.25, 0.8],
        ),
      }),
      ellipse(17, -1, 6, 14, { fill: '#16181b', 'fill-opacity': 0.55 }),
    ),
    // Stem and housing in one piece.
    path(
      'M-4-78C20-78 38-60 38-37 38-18 26-4 12 4 6 8 4 14 4 22L2 66A12.5 12.5 0 0 1-23 65L-27 14C-28-2-42-14-42-37-42-61-26-78-4-78z',
      { fill: art.linear(['#5b616b', '#24272c', '#0c0d0f'], [0, 0, 0.9, 0.7]) },
    ),
    path(
      'M-38-36C-38-58-24-74-4-74 8-74 18-70 25-62 17-67 8-69-1-69-19-69-31-57-33-38-34-30-38-30-38-36z',
      {
        fill: light(art, 0.75),
      },
    ),
    path('M-23 14-19 58H-15L-17 12z', { fill: light(art, 0.4) }),
    path('M-22.2 58.5L2.4 59 2 66A12.5 12.5 0 0 1-23 65z', {
      fill: art.across(['#8b919b', '#dfe2e6', '#6b7079']),
    }),
    line(-22.5, 56.6, 2.6, 57.2, { stroke: '#d8262c', 'stroke-width': 2.6 }),
    // The touch plate.
    circle(-4, -38, 25, { fill: art.linear(['#0a0b0d', '#2b2f35'], [0.1, 0, 0.9, 1]) }),
    circle(-4, -38, 25, {
      fill: 'none',
      stroke: art.linear(['#aeb4bd', '#3b4047', '#8b919b'], [0, 0, 1, 1]),
      'stroke-width': 2,
    }),
    group(
      { transform: side === 'right' ? 'translate(-8 0) scale(-1 1)' : undefined },
      mark(-4, -38, 9),
    ),
  );

/** The maker's mark: a ring with a quill for its tail. */
export const mark = (x, y, r, colour = '#e9ecf0') =>
  group(
    { transform: `translate(${x} ${y}) scale(${r / 10})` },
    path('M4.6 7.4A8.7 8.7 0 1 1 7.7 4', {
      fill: 'none',
      stroke: colour,
      'stroke-width': 2.6,
      'stroke-linecap': 'round',
    }),
    path('M10.8 11.6C6 11 2.4 7.6 1 2.2 6 3 9.7 6.4 10.8 11.6z', {
      fill: '#e5322d',
    }),
  );

/** The charging case, open, with the earbuds that lie in it; about 250 wide and 190 high. */
export const chargingCase = (art, { left = true, right = true, charge = '#43d551' } = {}) =>
  group(
    {},
    path(roundedPath(-112, -92, 224, 110, 46), {
      fill: art.linear(['#3a3f47', '#15171a', '#08090a'], [0, 0, 0.4, 1]),
    }),
    path(roundedPath(-102, -83, 204, 92, 38), {
      fill: art.linear(['#090a0c', '#1d2024', '#2c3037']),
    }),
    path('M-109-44C-108-70-92-89-66-89H40L-20-86H-64C-90-85-104-68-106-46z', {
      fill: light(art, 0.6),
    }),
    rect(-40, 2, 80, 12, 3, { fill: art.across(['#4a4f57', '#b9bfc8', '#4a4f57']) }),
    ellipse(-52, 12, 36, 15, { fill: '#020203' }),
    ellipse(52, 12, 36, 15, { fill: '#020203' }),
    left && group({ transform: 'translate(-50 8) scale(.78)' }, seated(art)),
    right && group({ transform: 'translate(50 8) scale(-.78 .78)' }, seated(art)),
    path(
      'M-118 12H118C120 12 121 14 121 17V44C121 78 98 98 64 98H-64C-98 98-121 78-121 44V17C-121 14-120 12-118 12z',
      {
        fill: art.linear(
          [
            ['#555b65', 0],
            ['#2a2e34', 0.16],
            ['#15171a', 0.6],
            ['#050606', 1],
          ],
          [0.2, 0, 0.5, 1],
        ),
      },
    ),
    path('M-116 14H116', { stroke: '#aeb4bd', 'stroke-opacity': 0.7, 'stroke-width': 1.6 }),
    path('M-116 20H60C0 30-70 34-100 82-112 72-116 58-116 42z', { fill: light(art, 0.22) }),
    mark(0, 52, 12),
    charge && [
      circle(0, 80, 6, { fill: charge, 'fill-opacity': 0.25 }),
      circle(0, 80, 2.6, { fill: charge }),
    ],
  );

/** The part of an earbud that looks out of its well. */
const seated = (art) => [
  path('M-34 8C-38-10-40-24-38-36-36-58-20-70 0-70S37-57 38-36C39-22 37-10 33 8z', {
    fill: art.linear(['#5b616b', '#24272c', '#0c0d0f'], [0, 0, 0.9, 0.8]),
  }),
  path('M-34-34C-33-54-19-66 0-66 10-66 20-62 26-54 18-59 10-61 1-61-16-61-28-51-30-34z', {
    fill: light(art, 0.7),
  }),
  circle(0, -32, 22, { fill: art.linear(['#0a0b0d', '#2b2f35'], [0.1, 0, 0.9, 1]) }),
  circle(0, -32, 22, { fill: 'none', stroke: '#8b919b', 'stroke-width': 1.8 }),
];

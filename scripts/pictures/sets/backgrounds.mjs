/*
 * Composes full-page backgrounds of 390 by 844 and product tiles of 390 by 240. Landscapes, a room
 * with a scale, and product pages are each an array of layers in which later entries cover earlier
 * ones, so the order runs from far to near. Nothing that needs `art` is drawn while the module
 * loads: the exported map holds sizes and `draw` functions, and gradients are made only when
 * `draw` receives its `art`.
 */
import { glow, groundShadow } from '../kit/paint.mjs';
import { at, group, line, path, placed, rect } from '../kit/svg.mjs';
import { bottle } from '../parts/bottle.mjs';
import { chargingCase, earbud } from '../parts/earbuds.mjs';
import { track } from '../parts/faces/dial.mjs';
import { peak, pine, ridge, ridges, sky, stars, sun, water } from '../parts/landscape.mjs';
import { scale, scaleScreens } from '../parts/scale.mjs';
import { watches } from '../parts/watches.mjs';

/**
 * The pages behind the sign-up. Those with dark texts stay light from top to bottom, those with
 * white texts dark.
 */

const page = (draw) => ({ width: 390, height: 844, draw });

/**
 * The path is the last layer, over the ridges. It narrows from 124 wide at the bottom edge to 8 at
 * y 644, which makes it recede into the hills.
 */
const steps = (art) => [
  sky(art, ['#fdf3ea', '#f7e3d8', '#e9e4e8']),
  sun(art, 280, 300, 26, '#ffffff'),
  ridges(art, { from: 430, to: 660, far: '#e6dfe4', near: '#bfd0cd', seed: 2.2 }),
  path(
    'M176 844C150 780 250 748 226 706 206 676 244 664 238 644L246 644C256 668 226 678 254 708 290 752 240 786 300 844z',
    {
      fill: '#fff',
      'fill-opacity': 0.7,
    },
  ),
];

/**
 * The single ridge at 760 has to follow the water, as it is the near shore in front of it.
 */
const distance = (art) => [
  sky(art, ['#eef5fb', '#dfeaf3', '#e9eef0']),
  sun(art, 110, 250, 22, '#ffffff'),
  ridges(art, {
    from: 420,
    to: 500,
    far: '#dbe6ee',
    near: '#c0d3df',
    count: 3,
    seed: 5,
    rough: 0.8,
  }),
  water(art, 530, ['#cfe0ea', '#e8f0f4'], '#fff', 120),
  ridge(760, 22, { seed: 0.6, fill: art.linear(['#c3d3d0', '#dfe8e6']) }),
];

/**
 * The trees cycle through three sizes, and the larger ones stand lower: 58 at y 716, 74 at 725, 90
 * at 734. That puts them nearer to the viewer. Their x values leave the middle between 88 and 322
 * open.
 */
const minutes = (art) => [
  sky(art, ['#eaf6f4', '#f6fbf8', '#e5efe9']),
  sun(art, 195, 210, 34, '#ffffff'),
  peak(120, 640, 230, 270, '#e4edee', '#c9d8db'),
  peak(290, 640, 200, 220, '#dbe7e8', '#c0d2d4'),
  ridges(art, { from: 570, to: 700, far: '#d3e2dc', near: '#bdd4c8', count: 3, seed: 3.4 }),
  [24, 52, 88, 322, 352, 374].map((x, index) =>
    pine(x, 716 + (index % 3) * 9, 58 + (index % 3) * 16, '#aac5b8'),
  ),
];

const calories = (art) => [
  sky(art, ['#fff4e2', '#ffe6cf', '#fbdcc8']),
  sun(art, 195, 330, 46, '#fffaf0'),
  ridges(art, {
    from: 470,
    to: 720,
    far: '#fbdcc6',
    near: '#efc09f',
    count: 4,
    seed: 7.2,
    swing: 46,
  }),
];

/**
 * The tallest peak comes first so that the two at the sides overlap its flanks. The ridges end the
 * list and hide the feet of all three, at 720 and 740.
 */
const tall = (art) => [
  sky(art, ['#eef1f6', '#f7f8fa', '#e6eaf0']),
  peak(205, 720, 320, 500, '#e8ecf2', '#d3dae4'),
  peak(60, 740, 200, 280, '#e0e6ed', '#cdd6e0'),
  peak(350, 740, 190, 300, '#dde3eb', '#c8d2de'),
  ridges(art, { from: 650, to: 740, far: '#d9e0e8', near: '#c4cfdb', count: 3, seed: 4 }),
];

const dusk = (art) => [
  sky(art, ['#16243c', '#33496b', '#5d5f80']),
  sun(art, 338, 168, 16, '#ffd9b8', 0.8),
  ridges(art, {
    from: 600,
    to: 680,
    far: '#3d4668',
    near: '#16233c',
    count: 3,
    seed: 1.4,
    rough: 0.9,
  }),
];

/**
 * The stars come before the ridges, which cover any that fall low. The moon is a crescent made of
 * two arcs between the same two points: a large one of radius 34 out, and one of radius 28 back by
 * exactly the opposite step, (26, 48) and (-26, -48).
 */
const night = (art) => [
  sky(art, ['#0c1430', '#1c2a55', '#41446f']),
  stars(70),
  glow(art, 60, 92, 80, '#cfd9ff', 0.35),
  path('M66 60a34 34 0 1 0 26 48 28 28 0 0 1-26-48z', { fill: '#f3f1e4' }),
  ridges(art, {
    from: 520,
    to: 700,
    far: '#2b3563',
    near: '#0a1024',
    count: 4,
    seed: 6.1,
    rough: 0.7,
  }),
];

/**
 * The pole must match the peak: a foot at 720 and a height of 400 put the top at y 320, and the
 * pole starts at 322, just inside it. Moving the peak means moving the pole and the flag as well.
 */
const summit = (art) => [
  sky(art, ['#e9eff7', '#f6f4f3', '#f4e7df']),
  sun(art, 90, 250, 24, '#ffffff'),
  peak(235, 720, 300, 400, '#e7ebf1', '#ccd6e1'),
  line(235, 322, 235, 282, { stroke: '#8d99a8', 'stroke-width': 2.4, 'stroke-linecap': 'round' }),
  path('M236 283C248 278 256 290 270 284V304C256 310 248 298 236 303z', { fill: '#d42625' }),
  ridges(art, { from: 640, to: 740, far: '#dde3ea', near: '#c5d0dc', count: 3, seed: 2 }),
];

/** A bright room with light from a window; the scale lies on its floor, over the buttons of the page. */
const room = (
  art,
  {
    wall,
    ground,
    lightOpacity = 0.7,
    presence = 0.32,
    screen = scaleScreens.weight(),
    size = 0.48,
    y = 660,
    marks,
  },
) => [
  rect(0, 0, 390, 610, 0, { fill: art.linear(wall) }),
  group(
    { fill: '#fff', 'fill-opacity': lightOpacity },
    path('M70 150 150 120V330L70 372zM162 116 242 86V282L162 324z'),
    path('M70 384 150 342V500L70 556zM162 336 242 294V440L162 490z'),
  ),
  marks,
  rect(0, 610, 390, 234, 0, { fill: art.linear(ground) }),
  rect(0, 602, 390, 9, 0, { fill: '#fff', 'fill-opacity': lightOpacity * 0.8 }),
  groundShadow(art, 195, y + 9, 258 * size, 90 * size, presence * 0.5),
  group(
    { transform: `translate(195 ${y}) scale(${size} ${size * 0.5})`, opacity: presence },
    scale(art, screen),
  ),
];

/**
 * Marks on the right edge for the height page, 21 apart from y 150 to 570, so they end above the
 * floor. Each fifth one, beginning with the first, is 30 long instead of 16. They need no `art`,
 * so they are built once and reused.
 */
const measure = Array.from({ length: 21 }, (_, index) =>
  line(390, 150 + index * 21, index % 5 ? 374 : 360, 150 + index * 21, {
    stroke: '#9aa7b5',
    'stroke-width': 1.6,
  }),
);

/**
 * Sets only the colours of wall and floor; light and presence stay at the defaults of `room`.
 * There the scale is drawn at half its height, 0.48 across and 0.24 down, so that it seems to lie
 * flat.
 */
const pale = { wall: ['#f3f5f8', '#e6eaef'], ground: ['#dfd6ca', '#efe9e1'] };
/**
 * The window light falls to 0.07, which also dims the strip at the foot of the wall to 0.056. The
 * scale gets stronger in return, 0.7 instead of 0.32, and its shadow follows at half of that,
 * 0.35.
 */
const dark = {
  wall: ['#1a2333', '#33415a'],
  ground: ['#262a35', '#12151c'],
  lightOpacity: 0.07,
  presence: 0.7,
};

/**
 * The middle watch is the largest and comes last, so that it overlaps its neighbours. The rings
 * share its centre, and as their radii exceed half the page width, 195, they show as arcs cut off
 * by the sides.
 */
const watchPage = (art) => [
  rect(0, 0, 390, 844, 0, { fill: art.linear(['#dfe5ec', '#f5f7f9', '#ffffff']) }),
  at(
    195,
    186,
    [250, 330, 420].map((r) =>
      track(r, 120, { length: 10, width: 1.2, colour: '#8d99a8', opacity: 0.22 }),
    ),
  ),
  placed(76, 186, 0.5, watches.tamsa(art)),
  placed(314, 186, 0.5, watches.virellPlus(art)),
  placed(195, 186, 0.58, watches.corvik3(art)),
];

/**
 * The shadow is drawn before the case so that it lies beneath it. Both earbuds are already shown
 * above, so the case is empty.
 */
const earbudsPage = (art) => [
  rect(0, 0, 390, 844, 0, { fill: art.linear(['#d9d8da', '#f3f2f2', '#ffffff']) }),
  glow(art, 195, 150, 280, '#ffffff', 0.9),
  group({ transform: 'translate(128 104) rotate(-8) scale(.88)' }, earbud(art, 'left')),
  group({ transform: 'translate(262 104) rotate(8) scale(.88)' }, earbud(art, 'right')),
  groundShadow(art, 195, 338, 150, 20, 0.3),
  placed(195, 260, 0.86, chargingCase(art, { left: false, right: false })),
];

/** The three kinds of products, each with room for its name at the lower left. */
const tile = (colours, draw) => ({
  width: 390,
  height: 240,
  // The dark fade comes after the products and covers them too: it starts clear at y 130 and
  // reaches 0.45 at the bottom, which gives the name a calm ground.
  draw: (art) => [
    rect(0, 0, 390, 240, 0, { fill: art.linear(colours, [0, 0, 1, 1]) }),
    glow(art, 285, 90, 210, '#ffffff', 0.2),
    draw(art),
    rect(0, 130, 390, 110, 0, {
      fill: art.linear([
        ['#000', 0, 0],
        ['#000', 1, 0.45],
      ]),
    }),
  ],
});
/**
 * SVG applies the list from right to left: scale, then turn, then move. So `x` and `y` are tile
 * coordinates of the product's own origin, whatever its size or angle.
 */
const leaning = (x, y, degrees, size, ...content) =>
  group({ transform: `translate(${x} ${y}) rotate(${degrees}) scale(${size})` }, ...content);

/**
 * The second product in each tile overlaps the first.
 */
const tiles = {
  'iotImages/devices/Visuel-Samrtwatches': tile(['#39424f', '#15181d'], (art) => [
    leaning(218, 84, -14, 0.42, watches.tamsaPlus(art)),
    leaning(318, 104, 12, 0.56, watches.corvik4Lite(art)),
  ]),
  'iotImages/devices/Visuel-Earphones': tile(['#7d2a2c', '#230d10'], (art) => [
    leaning(238, 92, -18, 0.72, earbud(art, 'left')),
    leaning(326, 100, 14, 0.9, earbud(art, 'right')),
  ]),
  'iotImages/devices/Visuel-Smart-devices': tile(['#3c6670', '#10242b'], (art) => [
    leaning(224, 100, 10, 0.38, bottle(art)),
    leaning(314, 116, -9, 0.42, scale(art, scaleScreens.weight())),
  ]),
};

/**
 * Plain scenes go to `page` uncalled and get `art` later; those built by `room` are wrapped
 * because they take settings. Settings after a spread win, and an empty `screen` leaves the
 * scale's display without content.
 */
export const backgrounds = {
  ...tiles,
  'login/set-goals-background': page(summit),
  'login/set-your-goal': page((art) => room(art, { ...pale, screen: scaleScreens.trend() })),
  'login/daily-steps-background': page(steps),
  'login/daily-distance-background': page(distance),
  'login/set-activie-minutes-background': page(minutes),
  'login/daily-calories-background': page(calories),
  'login/height-background': page(tall),
  'login/weight-background': page(dusk),
  'login/birthday-background': page(night),
  'login/scale-height-background': page((art) =>
    room(art, { ...pale, marks: measure, screen: [] }),
  ),
  'login/scale-weight-background': page((art) => room(art, dark)),
  'login/scale-birthday-background': page((art) =>
    room(art, { ...dark, screen: scaleScreens.user() }),
  ),
  'login/select-your-device-background': page(watchPage),
  'login/select-Oryne': page(earbudsPage),
};

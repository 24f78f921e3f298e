/*
 * Produces the layers of which a watch face is put together: dials, hands, widgets, slot outlines
 * and wallpapers. Dials, hands and slots are drawn around 0, 0 with a radius of 100 and pass
 * through one helper that centres them in 240 by 240, so they line up when stacked. Large families
 * come from crossing a list of styles with a list of colours, where the index yields both the file
 * name and the combination. Everything ends up in one map from picture path to size and `draw`.
 */
import { battery, sign } from '../kit/glyphs.mjs';
import { darker, glow, mix } from '../kit/paint.mjs';
import { circle, line, onCircle, path, placed, rect, turned } from '../kit/svg.mjs';
import { centred, text } from '../kit/type.mjs';
import { bars, dots, hand, numerals, track, wedges } from '../parts/faces/dial.mjs';

/** What people put their own watch faces together from. All layers lie on one another at full size. */

const layer = (draw) => ({
  width: 240,
  height: 240,
  // A radius of 100 times 1.2 is 120, half the layer, so the art fills it to the edge.
  draw: (art) => placed(120, 120, 1.2, draw(art)),
});

/**
 * Dials leave the middle free for the wallpaper. Their band is dark, so that the marks show on any
 * ground.
 */
const band = (colour, opacity, width = 26) =>
  circle(0, 0, 100 - width / 2, {
    fill: 'none',
    stroke: colour,
    'stroke-opacity': opacity,
    'stroke-width': width,
  });

/**
 * The position in this list is part of the file names, so inserting or reordering entries changes
 * existing pictures. The band covers radii 74 to 100, and the radii used here fall within it,
 * which keeps the middle free. Where a style mixes two kinds of marks by hour, `skip` and `count`
 * or `only` complement each other: one leaves out the hours divisible by 3 and the other fills
 * them.
 */
const dialStyles = [
  (ink, accent) => [
    track(94, 60, { length: 5, width: 1, colour: ink }),
    bars(88, { length: 14, width: 4, colour: accent }),
  ],
  (ink, accent) => [
    track(94, 60, { length: 4, width: 0.9, colour: ink }),
    numerals(82, 13, ink, { weight: 'semi' }),
    path('M-5-99H5L0-92z', { fill: accent }),
  ],
  (ink, accent) => [
    dots(87, { size: 3.6, colour: ink, skip: (hour) => hour % 3 === 0 }),
    wedges(94, { length: 13, width: 10, colour: accent, count: 4 }),
  ],
  (ink, accent) => [
    track(95, 120, { length: 4, width: 0.6, colour: ink, opacity: 0.8 }),
    numerals(81, 15, accent, { style: 'roman', weight: 'medium' }),
  ],
  (ink, accent) => [
    [5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 60].map((minute) =>
      turned(
        minute * 6,
        centred(minute, 0, -90, 10.5, { fill: minute % 15 ? ink : accent, weight: 'semi' }),
      ),
    ),
    track(79, 60, { length: 4, width: 0.9, colour: ink }),
  ],
  (ink, accent) => [
    bars(96, { length: 20, width: 3, colour: ink, double: false, skip: (hour) => hour % 3 === 0 }),
    numerals(84, 20, accent, { only: [0, 3, 6, 9], weight: 'bold' }),
  ],
  (ink, accent) => [
    circle(0, 0, 76, { fill: 'none', stroke: accent, 'stroke-width': 2 }),
    track(88, 12, { length: 16, width: 9, colour: ink }),
    track(88, 60, { length: 6, width: 1.2, colour: ink, opacity: 0.7 }),
  ],
  (ink, accent) => [
    track(90, 72, { length: 12, width: 2.2, colour: ink, opacity: 0.45 }),
    track(90, 12, { length: 14, width: 3.6, colour: accent }),
  ],
];
/**
 * Takes the style's index and a look. The band goes beneath the marks.
 */
const dial = (style, { ground, ink, accent }) =>
  layer(() => [band(ground, 0.86), dialStyles[style](ink, accent)]);

/**
 * The third look is light with dark ink, the reverse of the others.
 */
const looks = [
  { ground: '#0b0c0e', ink: '#f1f3f5', accent: '#e5322d' },
  { ground: '#10203c', ink: '#eaf1fb', accent: '#ffb13d' },
  { ground: '#f3f4f6', ink: '#2a2e36', accent: '#d42625' },
  { ground: '#17352a', ink: '#eef6ee', accent: '#f0c541' },
];
/**
 * Eight styles times four looks make 32. Index 13 becomes Artboard14, with style 13 % 8 = 5 and
 * look 1. A higher count needs more looks, since a missing one fails as soon as `dial` unpacks it.
 */
const halvoDials = Array.from({ length: 32 }, (_, index) => [
  `watchface/dials/Artboard${index + 1}`,
  dial(index % 8, looks[Math.floor(index / 8)]),
]);

/**
 * The keys go into the file names.
 */
const dialColours = {
  black: { ground: '#08090b', ink: '#f4f6f8', accent: '#aeb4bd' },
  blue: { ground: '#08162c', ink: '#dcebff', accent: '#38a8e7' },
  green: { ground: '#05201a', ink: '#dcfff2', accent: '#00d79f' },
  pink: { ground: '#2a0a24', ink: '#ffe3f6', accent: '#f05ac8' },
  red: { ground: '#26080a', ink: '#ffe6e3', accent: '#fe3a34' },
};
/**
 * Uses only the first six styles, numbered from 1 in the names: `blue3` is style 2. Five colours
 * give 30 dials.
 */
const corvikDials = Object.entries(dialColours).flatMap(([name, look]) =>
  [0, 1, 2, 3, 4, 5].map((style) => [
    `watchface/corvikFace/dials/watchdail_${name}${style + 1}`,
    dial(style, look),
  ]),
);

/** The Corvik's hands in three styles; they stand at 10 past 10 before the designer turns them. */
const handStyles = { 0: 'sword', 1: 'dauphine', 2: 'baton' };
/**
 * Each entry is a style and a colour. The digit in the name doesn't tell the style:
 * `pointer_blue2` and `pointer_red1` both have style 1.
 */
const corvikHands = {
  pointer_blue1: [0, '#38a8e7'],
  pointer_red2: [2, '#fe3a34'],
  pointer_green1: [0, '#00d79f'],
  pointer_yellow2: [2, '#ffb101'],
  pointer_pink1: [0, '#b45af0'],
  pointer_yellowish2: [2, '#f3e14a'],
  pointer_blue2: [1, '#38a8e7'],
  pointer_green2: [1, '#00d79f'],
  pointer_pink2: [1, '#b45af0'],
  pointer_red1: [1, '#fe3a34'],
  pointer_yellow1: [1, '#ffb101'],
  pointer_yellowish1: [1, '#f3e14a'],
};
/**
 * Covers the point where the hands cross, so it has to be drawn after them.
 */
const pin = (colour) => [
  circle(0, 0, 5, { fill: colour }),
  circle(0, 0, 2, { fill: darker(colour, 0.55) }),
];
const pair = ([style, colour]) =>
  layer(() => {
    const shape = handStyles[style];
    // Style 2, the baton, passes a share of 0 for white and gets a white inlay; the other two pass
    // 0.82 and have none.
    const look = {
      shape,
      colour: mix(colour, '#ffffff', style === 2 ? 0 : 0.82),
      inlay: shape === 'baton' && '#ffffff',
      shadow: true,
    };
    // The hour hand is placed relative to the minute hand, which points straight up. At ten past
    // ten they stand at 305 and 60 degrees, which is 245 apart, or -115. The thin line is drawn
    // upright and turned about 0, 0, the middle of the dial, so its tail of 20 swings to the other
    // side.
    return [
      hand(-115, 46, 9, look),
      hand(0, 72, 8, look),
      line(0, 20, 0, -78, { stroke: colour, 'stroke-width': 1.6, transform: 'rotate(120)' }),
      pin(colour),
    ];
  });
/**
 * Each hand is a layer of its own that points to 12, so it can be turned about the middle of the
 * picture by itself.
 */
const halvoHand = (length, width) =>
  layer(() => [
    hand(0, length, width, { shape: 'dauphine', colour: '#b9c2ce', shadow: true }),
    pin('#dfe2e6'),
  ]);

/**
 * Unlike in `layer`, `draw` is finished art and not a function, so the content can't use gradients
 * from `art`.
 */
const widget = (colour, draw) => ({
  width: 96,
  height: 96,
  // The ring starts at 12 o'clock and ends at 262 degrees, about 73 percent, whatever value is
  // shown. The arc's large flag is fixed at 1, so an end angle below 180 would need it changed to
  // 0.
  draw: () => [
    circle(48, 48, 46, { fill: '#07080a', 'fill-opacity': 0.72 }),
    circle(48, 48, 43, { fill: 'none', stroke: colour, 'stroke-opacity': 0.35, 'stroke-width': 5 }),
    path(
      `M48 5A43 43 0 1 1 ${onCircle(43, 262, 48, 48)
        .map((value) => value.toFixed(1))
        .join(' ')}`,
      {
        fill: 'none',
        stroke: colour,
        'stroke-width': 5,
        'stroke-linecap': 'round',
      },
    ),
    draw,
  ],
});
/**
 * Up to four characters, such as 7482, are set at size 24; a fifth brings it down to 20 so that
 * the value stays inside the ring.
 */
const valued = (name, value, colour) =>
  widget(colour, [
    sign(name, 48, 33, 24, colour),
    text(value, 48, 70, value.length > 4 ? 20 : 24, { fill: '#fff' }),
  ]);
const charged = (colour) =>
  widget(colour, [battery(48, 34, 29, colour), text('80', 48, 70, 24, { fill: '#fff' })]);
const dated = (colour) =>
  widget(colour, [
    text('THU', 48, 38, 17, { fill: colour, weight: 'semi' }),
    text('24', 48, 71, 33, { fill: '#fff' }),
  ]);

/**
 * Joins file names and colours by the same seven keys. A name left out would put "undefined" into
 * the path, and two names alike would overwrite one another.
 */
const widgets = (folder, names, colours) => ({
  [`${folder}/${names.battery}`]: charged(colours.battery),
  [`${folder}/${names.calories}`]: valued('flame', '312', colours.calories),
  [`${folder}/${names.date}`]: dated(colours.date),
  [`${folder}/${names.distance}`]: valued('pin', '5.2', colours.distance),
  [`${folder}/${names.heart}`]: valued('heart', '68', colours.heart),
  [`${folder}/${names.time}`]: valued('clock', '42', colours.time),
  [`${folder}/${names.step}`]: valued('steps', '7482', colours.step),
});
const halvoWidget = 'setting_watch_faces_widget_';
const plain = '#dfe6ee';
/**
 * Must list the same keys that `widgets` reads.
 */
const all = (colour) => ({
  battery: colour,
  calories: colour,
  date: colour,
  distance: colour,
  heart: colour,
  time: colour,
  step: colour,
});

/** Where the slots of a structure are, as angles from 3 o'clock. */
const structures = {
  struct1: [300, 0, 60, 120, 180, 240],
  struct2: [315, 45, 135, 225],
  struct5: [270, 0, 90, 180],
  struct3: [270, 30, 150],
  struct4: [45, 135],
};
const structure = (angles) =>
  layer(() =>
    angles.map((angle) => {
      // `onCircle` counts from 12 o'clock, hence the 90: angle 0 becomes 90 and lands at the
      // right, 270 becomes 360 and lands on top. With six slots the centres are 48 apart, which
      // leaves 8 between circles of radius 20, and their outer edge at 68 stays clear of the
      // dial's band at 74.
      const [x, y] = onCircle(48, angle + 90);
      return circle(x, y, 20, {
        fill: '#c9d1db',
        'fill-opacity': 0.3,
        stroke: '#8b96a5',
        'stroke-width': 1.4,
        'stroke-dasharray': '4 3',
      });
    }),
  );

/**
 * Each row is ordered deep, mid, light, and the styles unpack it by position.
 */
const wallColours = [
  ['#0f2748', '#3b7fc4', '#ffd9a0'],
  ['#2b0f3a', '#a2447f', '#ffb88a'],
  ['#06302f', '#1f9a8c', '#d8f5c8'],
  ['#3a1208', '#d2562a', '#ffe0a3'],
  ['#101318', '#4a5563', '#dfe6ee'],
];
/**
 * These draw in plain coordinates from 0 to 240, not around the middle. The folded strips are 130
 * wide but only 44 apart, so each covers part of the one before. The rings fade from 0.55 to 0.1
 * over eleven steps; two more would bring them almost to nothing.
 */
const wallStyles = [
  // Hills under a low sun.
  (art, [deep, mid, light]) => [
    rect(0, 0, 240, 240, 0, { fill: art.linear([deep, mid, light]) }),
    circle(150, 118, 19, { fill: light }),
    path('M0 150C40 118 78 152 118 134S196 116 240 142V240H0z', { fill: mix(deep, mid, 0.45) }),
    path('M0 186C50 154 90 190 140 172S210 164 240 176V240H0z', { fill: deep }),
  ],
  // Soft lights.
  (art, [deep, mid, light]) => [
    rect(0, 0, 240, 240, 0, { fill: deep }),
    glow(art, 70, 60, 150, mid, 0.95),
    glow(art, 190, 180, 130, light, 0.7),
    glow(art, 40, 210, 100, mix(mid, light, 0.4), 0.6),
  ],
  // Folded paper.
  (art, [deep, mid, light]) => [
    rect(0, 0, 240, 240, 0, { fill: deep }),
    Array.from({ length: 7 }, (_, index) =>
      path(
        `M${index * 44 - 60} 0L${index * 44 + 70} 0L${index * 44 - 10} 240L${index * 44 - 140} 240z`,
        {
          fill: art.linear([mix(mid, light, index / 9), mix(deep, mid, index / 7)], [0, 0, 1, 1]),
        },
      ),
    ),
  ],
  // Rings in water.
  (art, [deep, mid, light]) => [
    rect(0, 0, 240, 240, 0, { fill: art.linear([mid, deep], [0, 0, 1, 1]) }),
    Array.from({ length: 11 }, (_, index) =>
      circle(168, 76, 12 + index * 19, {
        fill: 'none',
        stroke: light,
        'stroke-opacity': 0.55 - index * 0.045,
        'stroke-width': 1.4 + (index % 3),
      }),
    ),
  ],
];
/**
 * Four styles times five colour rows: index 6 becomes wallpaper 7, with style 2 and row 1.
 */
const wallpapers = Array.from({ length: 20 }, (_, index) => [
  `watchface/wallpapers/pic_wallpapers${index + 1}`,
  {
    width: 240,
    height: 240,
    draw: (art) => wallStyles[index % 4](art, wallColours[Math.floor(index / 4)]),
  },
]);

/**
 * The second set of widgets has its own names and a colour for each kind. The weather widget is
 * added singly, as `widgets` has no key for it.
 */
export const designer = {
  ...Object.fromEntries([...halvoDials, ...corvikDials, ...wallpapers]),
  ...Object.fromEntries(
    Object.entries(corvikHands).map(([name, look]) => [
      `watchface/corvikFace/hand/${name}`,
      pair(look),
    ]),
  ),
  'watchface/hand/hour': halvoHand(48, 10),
  'watchface/hand/min': halvoHand(74, 8.5),
  'watchface/hand/sec': layer(() => [
    line(0, 22, 0, -80, { stroke: '#e5322d', 'stroke-width': 2 }),
    pin('#e5322d'),
  ]),
  ...widgets(
    'watchface/widget',
    {
      battery: `${halvoWidget}battery`,
      calories: `${halvoWidget}calories`,
      date: `${halvoWidget}date`,
      distance: `${halvoWidget}distance`,
      heart: `${halvoWidget}heart_rate`,
      time: `${halvoWidget}sport_time`,
      step: `${halvoWidget}step`,
    },
    all(plain),
  ),
  [`watchface/widget/${halvoWidget}weather`]: valued('sun', '21°', plain),
  ...widgets(
    'watchface/corvikFace/widget',
    {
      battery: 'icon_prow',
      calories: 'icon_caol',
      date: 'icon_daily',
      distance: 'icon_ocation',
      heart: 'icon_heart',
      time: 'icon_time',
      step: 'icon_steps',
    },
    {
      battery: '#38a8e7',
      calories: '#fe3a34',
      date: '#a05af0',
      distance: '#00d79f',
      heart: '#fe3a34',
      time: '#f3d94a',
      step: '#f3d94a',
    },
  ),
  ...Object.fromEntries(
    Object.entries(structures).map(([name, angles]) => [
      `watchface/structure/${name}`,
      structure(angles),
    ]),
  ),
};

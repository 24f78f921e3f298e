/*
 * Lays out faces for upright screens in `panel` and for slim ones on their side in `banner`. Both
 * first adapt the theme to the ground, then stack the ground, one clock and the readings, each
 * picked by name from a table of functions. The upright layout reserves room for the date at the
 * top and the readings at the foot and sizes the clock from what is left; the slim one works with
 * fixed positions. Nothing is clipped here, and several grounds paint past the screen, so the case
 * around the face has to cut them off.
 */
import { battery, sign } from '../../kit/glyphs.mjs';
import { glow, lighter, mix } from '../../kit/paint.mjs';
import { at, circle, line, path, placed, rect, short } from '../../kit/svg.mjs';
import { centred, text } from '../../kit/type.mjs';
import { bars, dots, hands, ring, track } from './dial.mjs';

/**
 * Faces for straight screens. They are put together from a ground, a clock and a few values, so
 * that one design fits square, tall and slim screens. The space is centred on 0, 0.
 */

const n = (value) => short(value, 1);

/**
 * Each ground fills the given size from a theme, whose `ground` holds three colours. Positions are
 * mostly fractions of width and height, so that they follow the shape of the screen.
 */
const grounds = {
  plain: ({ art, theme, width, height }) =>
    box(
      width,
      height,
      art.linear([theme.ground[0], theme.ground[1], theme.ground[2]], [0.1, 0, 0.7, 1]),
    ),
  dark: ({ width, height }) => box(width, height, '#050607'),
  // The gradient runs through the three colours in reverse. The far ridge gets a blend and the
  // near one the plain third colour, and the near one must come last to overlap the far one.
  hills: ({ art, theme, width, height }) => {
    const [w, h] = [width / 2, height / 2];
    return [
      box(width, height, art.linear([theme.ground[2], theme.ground[1], theme.ground[0]])),
      glow(art, w * 0.3, h * 0.42, Math.min(w, h) * 1.1, theme.accent, 0.45),
      path(
        `M${n(-w)} ${n(h * 0.5)}C${n(-w * 0.5)} ${n(h * 0.24)} ${n(-w * 0.2)} ${n(h * 0.56)} ${n(w * 0.2)} ${n(h * 0.42)}S${n(w * 0.8)} ${n(h * 0.32)} ${n(w)} ${n(h * 0.44)}V${n(h)}H${n(-w)}z`,
        {
          fill: mix(theme.ground[1], theme.ground[2], 0.5),
        },
      ),
      path(
        `M${n(-w)} ${n(h * 0.7)}C${n(-w * 0.4)} ${n(h * 0.5)} 0 ${n(h * 0.8)} ${n(w * 0.4)} ${n(h * 0.62)}S${n(w * 0.9)} ${n(h * 0.6)} ${n(w)} ${n(h * 0.66)}V${n(h)}H${n(-w)}z`,
        {
          fill: theme.ground[2],
        },
      ),
    ];
  },
  // The flower keeps its size, with petals 74 long, and only its centre moves with the screen: to
  // 24, 31.2 on one of 100 by 120.
  petals: ({ art, theme, width, height }) => [
    grounds.plain({ art, theme, width, height }),
    at(
      width * 0.24,
      height * 0.26,
      Array.from({ length: 10 }, (_, index) =>
        path('M0 0C-19-22-17-58 0-74 17-58 19-22 0 0z', {
          transform: `rotate(${index * 36})`,
          fill: index % 2 ? theme.accent : theme.second,
          'fill-opacity': 0.26,
        }),
      ),
    ),
  ],
  // The lighter part is a triangle from the top edge down to 0.42 of the height below the centre,
  // on the left side.
  split: ({ art, theme, width, height }) => [
    box(width, height, theme.ground[2]),
    path(
      `M${n(-width / 2)} ${n(-height / 2)}H${n(width / 2)}L${n(-width / 2)} ${n(height * 0.42)}z`,
      {
        fill: art.linear([theme.ground[0], theme.ground[1]]),
      },
    ),
  ],
  stripes: ({ theme, width, height }) => [
    box(width, height, theme.ground[1]),
    Array.from({ length: Math.ceil((height + width) / 26) }, (_, index) => {
      // Stripes slope down to the right, so the first starts above the top edge to cover the right
      // corner too. A screen of 100 by 120 gets nine, the middle of the first at -80 and of the
      // last at 128. Two colours and three strengths alternate, which repeats after six.
      const y = index * 26 - height / 2 - width * 0.2;
      return line(-width * 0.6, y - width * 0.2, width * 0.6, y + width * 0.2, {
        stroke: mix(theme.ground[1], theme.ground[index % 2 ? 0 : 2], 0.2 + (index % 3) * 0.12),
        'stroke-width': 13,
      });
    }),
  ],
  // One curve and three smooth repeats, each a quarter of the width, span the screen exactly. A
  // repeat reflects the control point, so crests and troughs take turns. The layers are
  // translucent and add up towards the foot.
  waves: ({ art, theme, width, height }) => [
    grounds.plain({ art, theme, width, height }),
    [0.2, 0.34, 0.48].map((level, index) =>
      path(
        `M${n(-width / 2)} ${n(height * level)}q${n(width / 8)} -14 ${n(width / 4)} 0t${n(width / 4)} 0 ${n(width / 4)} 0 ${n(width / 4)} 0V${n(height / 2)}H${n(-width / 2)}z`,
        {
          fill: [theme.second, theme.accent, theme.third][index],
          'fill-opacity': 0.22,
        },
      ),
    ),
  ],
  // The remainders scatter the stars without chance, so the same size gives the same sky. On 100
  // by 120, star 3 lands at 35.1, -38.1.
  night: ({ art, theme, width, height }) => [
    grounds.plain({ art, theme, width, height }),
    Array.from({ length: 30 }, (_, index) =>
      circle(
        ((index * 61.7) % width) - width / 2,
        ((index * 47.3) % height) - height / 2,
        0.7 + (index % 3) * 0.35,
        {
          fill: theme.ink,
          'fill-opacity': 0.55,
        },
      ),
    ),
  ],
};
/**
 * Stands after the grounds that use it, which works because they run only when a face is drawn.
 */
const box = (width, height, fill) => rect(-width / 2, -height / 2, width, height, 0, { fill });

/**
 * Glyph name and sample value for each reading. The battery is missing because `reading` draws it
 * by other means; a name found in neither place throws.
 */
const readings = {
  steps: ['steps', '7 482'],
  heart: ['heart', '68'],
  flame: ['flame', '312'],
  distance: ['pin', '5.2 km'],
  weather: ['sun', '21°'],
  sleep: ['moon', '7:40'],
  water: ['drop', '1.4 l'],
};

/** A sign and its value, centred on a point. */
const reading = (name, x, y, size, colour, ink) => {
  if (name === 'battery') {
    return [
      battery(x - size * 0.7, y, size * 1.25, colour),
      centred('80', x + size * 0.7, y, size, { fill: ink }),
    ];
  }
  const [glyph, value] = readings[name];
  // Half the estimated text width, at 0.52 of the size per character. The value 7 482 at size 14.5
  // gives 18.85, which puts the sign at -21.2 and the start of the text at -9.9 from x.
  const half = value.length * size * 0.26;
  return [
    sign(glyph, x - half - size * 0.16, y, size, colour),
    text(value, x - half + size * 0.62, y + size * 0.35, size, { anchor: 'start', fill: ink }),
  ];
};

/**
 * Shrinks a dial of radius 100 to `r`. At 44 or less the hour bars give way to dots, which stay
 * legible when small.
 */
const dial = (art, theme, r) =>
  placed(0, 0, r / 100, [
    circle(0, 0, 99, { fill: theme.ground[2], 'fill-opacity': 0.55 }),
    track(93, 60, { length: 5, width: 1.2, colour: theme.ink, opacity: 0.6 }),
    r > 44
      ? bars(86, { length: 18, width: 6, colour: theme.ink })
      : dots(82, { size: 5, colour: theme.ink }),
    hands({ width: 9, colour: theme.ink, second: theme.accent }),
  ]);

/** On a dark ground every theme writes in white and shines a little brighter. */
const on = (ground, theme) =>
  ground === 'dark'
    ? {
        ...theme,
        ground: ['#15181d', '#0c0e11', '#050607'],
        ink: '#f4f6f8',
        accent: lighter(theme.accent, 0.25),
        second: lighter(theme.second, 0.25),
        third: lighter(theme.third, 0.25),
      }
    : theme;

/** A screen 100 wide; `time` is [hours, minutes, a word such as AM]. */
export const panel = (
  art,
  colours,
  { height, ground = 'plain', clock = 'stack', values = ['steps'], time = ['10', '09', ''] },
) => {
  const theme = on(ground, colours);
  const [hours, minutes, half] = time;
  const top = -height / 2;
  // Readings share one line on a low screen with a `row` clock and otherwise get a line each.
  const rows = clock === 'row' && height < 130 ? 1 : values.length;
  const size = height > 200 ? 19 : 14.5;
  const foot = rows * size * 1.45 + 8;
  const head = height > 130 ? size + 10 : 14;
  // Centre of the space between date and readings. With a height of 120, a `stack` clock and one
  // reading, `foot` is 29, `head` 14 and the centre -7.5.
  const middle = (top + head + (height / 2 - foot)) / 2;
  const lights = [theme.accent, theme.second, theme.third];
  // Two lines of digits need about 1.62 times their size. In the same example 77 free units give
  // 47.5; the limit of 76 applies on tall screens.
  const big = Math.min(76, (height - foot - head) / 1.62);
  // Functions, so that only the chosen clock is drawn. Inside them `dial` and `ring` mean the
  // outer functions, not the keys of this object.
  const clocks = {
    stack: () => [
      centred(hours, 0, middle - big * 0.41, big, { fill: theme.ink, weight: 'bold' }),
      centred(minutes, 0, middle + big * 0.41, big, { fill: theme.accent, weight: 'light' }),
    ],
    thin: () => [
      centred(hours, 0, middle - big * 0.4, big * 0.94, { fill: theme.ink, weight: 'light' }),
      line(-17, middle, 17, middle, { stroke: theme.accent, 'stroke-width': 1.6 }),
      centred(minutes, 0, middle + big * 0.42, big * 0.94, { fill: theme.ink, weight: 'light' }),
    ],
    row: () => centred(`${hours}:${minutes}`, 0, middle, 37, { fill: theme.ink, weight: 'semi' }),
    // At most 46, to stay within the width of 100. A height of 120 with one reading leaves 38.5,
    // and the dial changes to dots.
    dial: () => at(0, middle, dial(art, theme, Math.min(46, (height - foot - head) / 2))),
    ring: () => [
      ring(0, middle, 38, 0.74, theme.accent, 6),
      ring(0, middle, 30, 0.58, theme.second, 5),
      centred(hours, 0, middle - 9, 21, { fill: theme.ink, weight: 'bold' }),
      centred(minutes, 0, middle + 10, 21, { fill: theme.ink, weight: 'light' }),
    ],
  };
  return [
    grounds[ground]({ art, theme, width: 100, height }),
    clocks[clock](),
    centred('THU 24', 0, top + head * 0.62, size * 0.74, {
      fill: theme.ink,
      weight: 'semi',
      spacing: 0.6,
    }),
    half &&
      centred(half, 0, top + head * 0.62 + size * 1.05, size * 0.6, {
        fill: theme.accent,
        weight: 'semi',
        spacing: 0.6,
      }),
    values.map((name, index) => {
      const y = height / 2 - foot + size * 0.72 + (rows === 1 ? 0 : index * size * 1.45);
      // Two readings on one line sit at -23 and 23. A third would land at 69, beyond the edge at
      // 50.
      const x = rows === 1 && values.length > 1 ? index * 46 - 23 : 0;
      return reading(
        name,
        x,
        y,
        rows === 1 && values.length > 1 ? 11 : size,
        lighter(lights[index % 3], 0.1),
        theme.ink,
      );
    }),
  ];
};

/** A slim screen on its side, 230 by 100. */
export const banner = (
  art,
  colours,
  { ground = 'plain', clock = 'row', values = ['steps', 'heart'], time },
) => {
  const theme = on(ground, colours);
  // There is no default time here, so the caller must pass one.
  const [hours, minutes, half] = time;
  const lights = [theme.accent, theme.second, theme.third];
  const clocks = {
    // Hours end at -45 and minutes start at -39, so the gap stays at 6 however wide the digits
    // are.
    row: () => [
      text(hours, -45, 18, 54, { anchor: 'end', fill: theme.ink, weight: 'bold' }),
      text(minutes, -39, 18, 54, { anchor: 'start', fill: theme.accent, weight: 'light' }),
    ],
    thin: () => text(`${hours}:${minutes}`, -42, 17, 50, { fill: theme.ink, weight: 'light' }),
    dial: () => at(-56, 0, dial(art, theme, 45)),
    ring: () => [
      ring(-56, 0, 40, 0.74, theme.accent, 7),
      centred(`${hours}:${minutes}`, -56, 0, 25, { fill: theme.ink, weight: 'semi' }),
    ],
  };
  // Readings are centred on the middle: two stand at -15 and 15, three at -25, 0 and 25.
  const gap = values.length > 2 ? 25 : 30;
  // The ground is larger than the screen, by 9 on the left and right and 2 above and below, so no
  // edge shows.
  return [
    grounds[ground]({ art, theme, width: 248, height: 104 }),
    clocks[clock](),
    (clock === 'row' || clock === 'thin') &&
      text(half ? `THU 24  ${half}` : 'THU 24', -45, 38, 12, {
        fill: theme.ink,
        weight: 'semi',
        spacing: 0.6,
      }),
    values.map((name, index) =>
      reading(
        name,
        66,
        (index - (values.length - 1) / 2) * gap,
        18,
        lighter(lights[index % 3], 0.1),
        theme.ink,
      ),
    ),
  ];
};

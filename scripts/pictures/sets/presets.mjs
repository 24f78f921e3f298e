/*
 * Turns short recipes into pictures of watch faces, filed by watch and number. A recipe is split
 * into words that pick a layout or ground, a theme and, for panels, a clock and its values. One
 * function for each screen shape reads the recipe and returns a record whose draw sets the face
 * behind round or straight glass. The lists hold the recipes, numbered or the id table gives the
 * file names, and everything meets in presets.
 */
import { circle, placed, rect } from '../kit/svg.mjs';
import { banner, panel } from '../parts/faces/panel.mjs';
import { round } from '../parts/faces/round.mjs';
import { themes } from '../parts/faces/themes.mjs';

/** The faces that the watches ship with, in the order of the app's tables. */

const onRound = (draw) => ({
  width: 200,
  height: 200,
  // The face is scaled by 0.95 and clipped at 95, so a radius of 100 just fills the glass. The
  // ring covers 96.5 to 98.5, which leaves a thin dark edge between it and the face.
  draw: (art) => [
    circle(100, 100, 99, { fill: '#17191d' }),
    art.clip(circle(100, 100, 95), placed(100, 100, 0.95, draw(art))),
    circle(100, 100, 97.5, {
      fill: 'none',
      stroke: art.linear(['#6b7079', '#17191d', '#4a4f57'], [0, 0, 1, 1]),
      'stroke-width': 2,
    }),
  ],
});

/** A straight screen of the given size, drawn in a space `space` wide. */
const onGlass = (width, height, corner, space, draw) => ({
  width,
  height,
  // The scale comes from the width alone: a tall face gets (140 - 10) / 100 = 1.3, so its 230
  // units of clear height hold about 177 of the drawing's. That is why each caller passes a height
  // to suit its screen. The corner radius shrinks by as much as each outline is inset, 4 and 0.8,
  // which keeps the curves parallel.
  draw: (art) => [
    rect(1, 1, width - 2, height - 2, corner, { fill: '#0b0c0e' }),
    art.clip(
      rect(5, 5, width - 10, height - 10, corner - 4),
      placed(width / 2, height / 2, (width - 10) / space, draw(art)),
    ),
    rect(1.8, 1.8, width - 3.6, height - 3.6, corner - 0.8, {
      fill: 'none',
      stroke: art.linear(['#6b7079', '#17191d', '#4a4f57'], [0, 0, 1, 1]),
      'stroke-width': 1.6,
    }),
  ],
});

/**
 * The recipe is split when the table is built, but the layout is looked up only when the face is
 * drawn, so a misspelt layout shows itself no earlier.
 */
const roundFace = (recipe) => {
  const [layout, theme] = recipe.split(' ');
  return onRound((art) => round[layout](art, themes[theme]));
};

/** "hills night row steps heart": the ground, the theme, the clock and the values. */
const read = (recipe) => {
  const [ground, theme, clock, ...values] = recipe.split(' ');
  // "dark violet ring steps flame distance" gives the violet theme with ground "dark", clock
  // "ring" and the three remaining words as values. The second part holds neither height nor time,
  // so callers can spread it after their own without losing them.
  return [themes[theme], { ground, clock, values }];
};
const squareFace = (recipe) => {
  const [layout, name] = recipe.split(' ');
  // The first word alone decides: if round has a layout of that name, the face is drawn with it
  // and only the second word is still used. Otherwise the whole recipe describes a panel.
  if (!(layout in round)) {
    const [theme, parts] = read(recipe);
    return onGlass(200, 200, 46, 100, (art) => panel(art, theme, { height: 100, ...parts }));
  }
  const theme = themes[name];
  // A round layout leaves the corners of a square screen bare, so the theme's ground colour is
  // laid under it. The space of 204 matches this ground, which runs from -102 to 102.
  return onGlass(200, 200, 46, 204, (art) => [
    rect(-102, -102, 204, 204, 0, { fill: theme.ground[2] }),
    round[layout](art, theme),
  ]);
};
const tallFace = (recipe) => {
  const [theme, parts] = read(recipe);
  return onGlass(140, 240, 30, 100, (art) => panel(art, theme, { height: 176, ...parts }));
};
/**
 * The time comes from clocks, because these faces exist once for each way of showing the hour. The
 * scale is 110 / 100 = 1.1, and 246 × 1.1 is about 270, the clear height.
 */
const uprightFace = (recipe, time) => {
  const [theme, parts] = read(recipe);
  return onGlass(120, 280, 32, 100, (art) => panel(art, theme, { height: 246, time, ...parts }));
};
const lyingFace = (recipe, time) => {
  const [theme, parts] = read(recipe);
  // Here the space is 246 wide, the upright face's height, so the scale is 270 / 246, about 1.1,
  // and the two kinds appear in nearly the same size.
  return onGlass(280, 120, 32, 246, (art) => banner(art, theme, { time, ...parts }));
};

/**
 * The position in a list is the file number, counted from 1. Add at the end: a recipe put in
 * between would renumber all that follow.
 */
const halvo = [
  'classic black',
  'classic blue',
  'pilot black',
  'roman sand',
  'minimal white',
  'diver blue',
  'chrono steel',
  'moon night',
  'classic green',
  'roman white',
  'pilot steel',
  'compass teal',
  'minimal night',
  'diver green',
  'flower rose',
  'chrono black',
  'classic white',
  'pilot green',
  'minimal sand',
  'roman blue',
  'compass black',
  'diver black',
  'moon blue',
  'minimal rose',
];
const corvik3 = [
  'chrono black',
  'digits black',
  'rings black',
  'gauges blue',
  'diver orange',
  'hills night',
  'pilot sand',
  'facets teal',
  'neon violet',
  'chrono red',
  'halves green',
  'classic steel',
  'moon violet',
];
const corvik3Lite = [
  'rings blue',
  'digits teal',
  'chrono white',
  'halves red',
  'hills orange',
  'gauges white',
  'minimal blue',
  'neon teal',
  'facets violet',
  'pilot white',
  'flower violet',
  'digits steel',
  'roman rose',
  'compass night',
];
const corvik4Lite = [
  'digits green',
  'gauges green',
  'halves blue',
  'chrono green',
  'rings night',
  'pilot blue',
  'hills teal',
  'facets orange',
  'classic red',
  'neon night',
  'diver red',
  'moon teal',
  'rings violet',
  'compass sand',
  'minimal teal',
  'digits rose',
  'flower white',
  'halves violet',
  'roman black',
  'gauges red',
  'hills rose',
];
/**
 * Mixes both kinds of recipe, two words for a round layout and more for a panel, which squareFace
 * tells apart.
 */
const dashel = [
  'hills blue row steps heart',
  'chrono steel',
  'plain black row flame steps',
  'pilot white',
  'waves teal row water steps',
  'classic night',
  'split red row steps flame',
  'rings teal',
  'petals rose row steps sleep',
  'diver steel',
  'night night row sleep steps',
  'digits blue',
  'stripes orange row flame heart',
  'minimal black',
  'stripes sand row steps weather',
  'facets blue',
  'hills violet row weather steps',
  'roman green',
  'dark white row steps heart',
];
const tamsa = [
  'plain black stack steps',
  'hills blue row steps heart',
  'dark teal ring steps flame',
  'split red stack heart',
  'night violet thin sleep',
  'stripes sand stack weather',
  'plain steel dial steps distance',
  'waves teal row water steps',
  'plain white thin steps',
  'stripes orange stack flame',
];
const tamsaPlus = [
  'petals rose row steps heart',
  'plain rose dial steps',
  'petals violet thin sleep',
  'waves sand stack steps',
  'petals red row weather steps',
];

/** By number; the faces with a heart are those of the band that measures it. */
const pemraLying = {
  1: 'plain black row steps flame',
  2: 'hills blue thin steps distance',
  3: 'dark red row heart steps',
  4: 'split teal row steps flame',
  5: 'dark violet ring steps flame distance',
  9: 'stripes orange row flame steps',
  10: 'plain red ring heart flame',
  11: 'plain white thin steps weather',
  12: 'waves rose row heart steps',
  13: 'night night thin sleep steps',
  14: 'split violet ring heart steps distance',
  15: 'dark green row heart flame steps',
  16: 'stripes sand row steps weather',
  17: 'waves teal thin water steps',
};
/**
 * Both tables write into the same folders, so their ids must not meet; these begin at 1001. The
 * ids are file names as they stand, and gaps do no harm.
 */
const pemraUpright = {
  1001: 'plain black stack steps',
  1002: 'dark teal stack steps',
  1003: 'dark red stack heart',
  1004: 'hills blue thin steps flame',
  1005: 'split green stack steps',
  1006: 'dark orange ring steps flame',
  1007: 'stripes sand stack weather',
  1008: 'plain rose thin heart steps',
  1009: 'night night thin sleep',
  1010: 'split red ring heart flame',
  1011: 'waves teal stack water',
  1012: 'plain violet stack heart',
  1013: 'plain white stack steps',
  1014: 'dark night thin heart steps',
  1015: 'stripes steel ring heart steps',
  1016: 'stripes orange thin flame',
  1017: 'petals violet stack steps',
};
/**
 * The same moment in both ways, 10:09 in the evening and 22:09, so that the two sets differ only
 * in how the time is written.
 */
const clocks = { '12h': ['10', '09', 'PM'], '24h': ['22', '09', ''] };

const numbered = (folder, recipes, draw) =>
  recipes.map((recipe, index) => [`watchface/presets/${folder}/${index + 1}`, draw(recipe)]);
/**
 * Every recipe is drawn once for each clock, giving names such as pemra/24h/1001. Each table
 * travels with the function for its screen.
 */
const pemra = Object.entries(clocks).flatMap(([clock, time]) =>
  [
    [pemraLying, lyingFace],
    [pemraUpright, uprightFace],
  ].flatMap(([recipes, draw]) =>
    Object.entries(recipes).map(([id, recipe]) => [
      `watchface/presets/pemra/${clock}/${id}`,
      draw(recipe, time),
    ]),
  ),
);

export const presets = Object.fromEntries([
  ...numbered('halvo', halvo, roundFace),
  ...numbered('corvik3', corvik3, roundFace),
  ...numbered('corvik3Lite', corvik3Lite, roundFace),
  ...numbered('corvik4Lite', corvik4Lite, roundFace),
  ...numbered('dashel2', dashel, squareFace),
  ...numbered('tamsa', tamsa, tallFace),
  ...numbered('tamsaPlus', tamsaPlus, tallFace),
  ...pemra,
]);

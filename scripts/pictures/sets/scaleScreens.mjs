/*
 * Builds a table of pictures keyed by path, each with a width, a height and a draw function that
 * returns SVG pieces. Small helpers make families of similar pictures, such as frames, badges and
 * batteries, from a few colours and sizes, and scaleViews gathers the results under one folder
 * prefix. A draw function runs after this module has loaded and is handed art, from which it takes
 * its gradients and clips. Two helpers, row and lesson, take finished pieces instead, made while
 * the module loads and so without art.
 */
import { sign } from '../kit/glyphs.mjs';
import { darker, groundShadow, lighter, roundedPath } from '../kit/paint.mjs';
import { arc, at, circle, ellipse, line, path, placed, rect } from '../kit/svg.mjs';
import { centred } from '../kit/type.mjs';
import { body, filled, muscleGroups } from '../parts/body.mjs';
import { scaleScreens } from '../parts/scale.mjs';

/** The pictures of the scale's own pages: metrics, tabs, goals, tutorial and explanations. */

const ink = '#4c4e54';
/**
 * The badges find their colour here by the key they have in metrics, so the two sets of keys
 * belong together. Some drawings below repeat a value as a literal, such as #d42625 in lowBattery
 * and tabBarUnderline, and do not follow a change made here.
 */
const colours = {
  weight: '#d42625',
  trend: '#12a892',
  alias: '#5a6b80',
  fat: '#f0ad00',
  muscle: '#ff7a33',
  bones: '#8e5bd6',
  hr: '#e51212',
  bmi: '#f0588f',
  water: '#048aef',
  weather: '#35a7e0',
};
/**
 * The draw function is stored and not called, so an error inside it appears when the picture is
 * drawn, not when the module loads.
 */
const picture = (width, height, draw) => ({ width, height, draw });
/**
 * The look is spread after the width, so a width given there replaces 1.9.
 */
const icon = (name, colour, look) =>
  picture(48, 48, () => sign(name, 24, 24, 42, colour, { width: 1.9, ...look }));

/**
 * The stroke lies half outside the radius, so the ring ends at 96 + 3 = 99 of the 100 units there
 * are; a thicker one would be cut off.
 */
const frame = (colour) =>
  picture(200, 200, (art) =>
    circle(100, 100, 96, {
      fill: 'none',
      stroke: art.linear([lighter(colour, 0.35), colour, darker(colour, 0.12)], [0.1, 0, 0.9, 1]),
      'stroke-width': 6,
    }),
  );

const bands = ['#3fa9f5', '#43c95a', '#fdbf06', '#ff8542', '#e5322d'];
/**
 * Five slots of 36 degrees make a half circle, and each band fills 33 of them to leave a gap of 3.
 * The first runs from -88.5 to -55.5 and the last from 55.5 to 88.5, so another band would need a
 * smaller step. The hub comes last because it covers the blunt end of the needle.
 */
const colourChart = () => [
  bands.map((colour, index) =>
    arc(100, 84, 62, index * 36 - 88.5, index * 36 - 55.5, { stroke: colour, 'stroke-width': 22 }),
  ),
  path('M100 84 82 46 108 78z', { fill: ink }),
  circle(100, 84, 9, { fill: ink }),
];

/**
 * White holds up to 0.72 of the radius, which keeps the shading near the edge. The rim ends at 147
 * + 0.75 = 147.75, just within the disc's 148.
 */
const disc = (art) => [
  circle(150, 150, 148, {
    fill: art.radial([
      ['#ffffff', 0],
      ['#ffffff', 0.72],
      ['#eef0f3', 0.93],
      ['#dfe3e8', 1],
    ]),
  }),
  circle(150, 150, 147, { fill: 'none', stroke: '#cfd4db', 'stroke-width': 1.5 }),
];

/**
 * The red head repeats the sheet's corner radius of 12 and its edges at 4 and 96; if one changes
 * without the other, the sheet shows at the corners.
 */
const calendar = (art) => [
  path(roundedPath(4, 12, 92, 84, 12), { fill: '#000', 'fill-opacity': 0.12 }),
  path(roundedPath(4, 6, 92, 86, 12), { fill: art.linear(['#ffffff', '#eceff3']) }),
  path('M4 32V18A12 12 0 0 1 16 6H84A12 12 0 0 1 96 18V32z', {
    fill: art.linear(['#e8453d', '#c41f1e']),
  }),
  [28, 72].map((x) => rect(x - 2.5, 0, 5, 13, 2.5, { fill: '#6b7482' })),
];

/**
 * The shoulders reach down to the corners 14,100 and 86,100, which lie outside the disc, so the
 * clip is what gives them a round lower edge. The question mark shares the head's centre at 50,40.
 */
const unknown = (art) => [
  circle(50, 50, 48, { fill: art.linear(['#b4bdc9', '#8592a3']) }),
  art.clip(
    circle(50, 50, 48),
    circle(50, 40, 17, { fill: '#fff' }),
    path('M14 100C16 74 30 62 50 62S84 74 86 100z', { fill: '#fff' }),
  ),
  centred('?', 50, 40, 26, { fill: '#d42625', weight: 'bold' }),
];

/**
 * Level is the number of bars, from 1 to 3 here. They start at 17, 31.2 and 45.4, and the third
 * ends at 56.4, inside the outline; a fourth would end at 70.6 and run across it.
 */
const battery = (level, colour) =>
  picture(80, 80, () => [
    rect(10, 24, 54, 32, 8, { fill: 'none', stroke: ink, 'stroke-width': 4 }),
    rect(67, 33, 5, 14, 2.5, { fill: ink }),
    Array.from({ length: level }, (_, index) =>
      rect(17 + index * 14.2, 31, 11, 18, 2.5, { fill: colour }),
    ),
  ]);

const badge = (name, colour) =>
  picture(96, 96, (art) => [
    circle(48, 48, 46, { fill: art.linear([lighter(colour, 0.22), colour], [0.2, 0, 0.8, 1]) }),
    sign(name, 48, 48, 50, '#fff', { width: 2.1 }),
  ]);
/**
 * The disc is the same as in badge, with letters in place of a sign, so a change to its radius or
 * gradient has to be made in both.
 */
const bmiBadge = (colour) =>
  picture(96, 96, (art) => [
    circle(48, 48, 46, { fill: art.linear([lighter(colour, 0.22), colour], [0.2, 0, 0.8, 1]) }),
    centred('BMI', 48, 48, 31, { fill: '#fff', weight: 'semi' }),
  ]);

/**
 * Each key is both the end of a picture's path and the name looked up in colours; the value is the
 * name of the sign.
 */
const metrics = {
  weight: 'scale',
  weightTrend: 'trend',
  alias: 'person',
  muscle: 'muscle',
  fat: 'figure',
  bones: 'bone',
  water: 'drop',
  hr: 'pulse',
  weather: 'sun',
};
const folder = 'iotImages/tarvel';
/**
 * Holds 17 pictures: two for BMI, one for each of the nine metrics, and a grey one for six of
 * these.
 */
const screenIcons = {
  [`${folder}/screenCustomization/bmi`]: bmiBadge(colours.bmi),
  [`${folder}/screenCustomization/bmiDisable`]: bmiBadge('#b9bfc8'),
  ...Object.fromEntries(
    Object.entries(metrics).flatMap(([key, name]) => {
      const entry = `${folder}/screenCustomization/${key}`;
      // Only weightTrend has no colour under its own key, and so it falls back to the trend
      // colour.
      const own = [entry, badge(name, colours[key] ?? colours.trend)];
      const fixed = ['weightTrend', 'alias', 'weather'].includes(key);
      // Pairs are returned inside a list because flatMap removes one level; a bare pair would fall
      // apart into its path and its picture, and fromEntries would fail.
      return fixed ? [own] : [own, [`${entry}Disable`, badge(name, '#b9bfc8')]];
    }),
  ),
};

/**
 * Unlike the argument of picture, draw is finished markup here, laid over the tile as it is and
 * centred by the caller on 40,40.
 */
const row = (draw) =>
  picture(80, 80, (art) => [
    rect(2, 2, 76, 76, 20, { fill: art.linear(['#fdeceb', '#f9d9d7']) }),
    draw,
  ]);

/**
 * The cloth of 50 by 36 is divided into four columns of 12.5 and three rows of 12, and squares
 * with an even sum of row and column are inked. Row 1, column 1 starts at 17 + 12.5 = 29.5 and 11
 * + 12 = 23. Inside the callbacks line is a row number and hides the imported function that draws
 * the pole.
 */
const checkered = () => [
  line(14, 8, 14, 74, { stroke: ink, 'stroke-width': 5, 'stroke-linecap': 'round' }),
  rect(17, 11, 50, 36, 0, { fill: '#fff', stroke: ink, 'stroke-width': 1.6 }),
  path(
    [0, 1, 2]
      .flatMap((line) => [0, 1, 2, 3].map((column) => [line, column]))
      .filter(([line, column]) => (line + column) % 2 === 0)
      .map(([line, column]) => `M${17 + column * 12.5} ${11 + line * 12}h12.5v12h-12.5z`)
      .join(''),
    { fill: ink },
  ),
];

/**
 * The shadow is the same disc moved down by 4, and it ends at 104 + 92 = 196, still within the
 * picture.
 */
const goalDisc = (colour) =>
  picture(200, 200, (art) => [
    circle(100, 104, 92, { fill: '#000', 'fill-opacity': 0.08 }),
    circle(100, 100, 92, { fill: art.linear(['#ffffff', lighter(colour, 0.86)]) }),
    circle(100, 100, 88, {
      fill: 'none',
      stroke: art.linear([lighter(colour, 0.3), colour], [0.1, 0, 0.9, 1]),
      'stroke-width': 7,
    }),
  ]);

/**
 * The card spans 6 to 154 across and 6 to 152 down, so its middle is 80,79 and not the middle of
 * the picture. The screen is placed there and has to be drawn around its own origin.
 */
const lesson = (screen) =>
  picture(160, 160, (art) => [
    path(roundedPath(6, 10, 148, 146, 30), { fill: '#000', 'fill-opacity': 0.12 }),
    path(roundedPath(6, 6, 148, 146, 30), {
      fill: art.linear(['#33373e', '#0b0c0e'], [0.1, 0, 0.8, 1]),
    }),
    placed(80, 79, 0.98, screen),
  ]);

const skin = ['#dfe6ee', '#b4c1d0'];
/**
 * Moves the origin to the middle, so the bodies below use coordinates on both sides of zero. With
 * a height of 430, the ground shadow at 206 lands at 215 + 206 = 421, close to the lower edge.
 */
const standing = (width, height, draw) =>
  picture(width, height, (art) => at(width / 2, height / 2, draw(art)));
const labelled = (x, y, value, colour) => [
  circle(x, y, 27, { fill: '#fff', stroke: colour, 'stroke-width': 3 }),
  centred(value, x, y, 19, { fill: ink, weight: 'semi' }),
];

/**
 * The first body has a stroke of 13, and the second covers its inner half, which leaves a yellow
 * rim about 6.5 wide. The order matters: swapped, the yellow body would hide the grey one. The
 * glows fade to nothing at their edges, so they show no outline on the skin.
 */
const fatBody = (art) => [
  groundShadow(art, 0, 206, 80, 8, 0.3),
  body({ fill: '#ffd66b', stroke: '#ffd66b', 'stroke-width': 13, 'stroke-linejoin': 'round' }),
  body({ fill: art.linear(skin) }),
  ellipse(0, -22, 31, 34, {
    fill: art.radial([
      ['#f0ad00', 0, 0.85],
      ['#f0ad00', 1, 0],
    ]),
  }),
  [-25, 25].map((x) =>
    ellipse(x, 22, 14, 30, {
      fill: art.radial([
        ['#f0ad00', 0, 0.6],
        ['#f0ad00', 1, 0],
      ]),
    }),
  ),
];
/**
 * Each line stops just short of its sign: the upper one ends at 118, while a sign of 42 centred on
 * 142 begins at 121. Move or resize a sign and its line has to follow.
 */
const muscleBody = (art) => [
  groundShadow(art, 0, 206, 90, 8, 0.3),
  body({ fill: art.linear(skin) }),
  muscleGroups(art.linear(['#ff8a5c', '#d8322c'])),
  line(40, -100, 118, -120, { stroke: colours.muscle, 'stroke-width': 2 }),
  line(-30, 56, -118, 40, { stroke: colours.muscle, 'stroke-width': 2 }),
  at(142, -124, sign('muscle', 0, 0, 42, colours.muscle)),
  at(-142, 36, sign('bolt', 0, 0, 38, colours.muscle)),
];
/**
 * The fill of 0.6 and the label of 60% are written separately and must be changed together. The
 * line ends at 112, where the label's ring begins, at 140 - 27 = 113 less half its stroke.
 */
const waterBody = (art) => [
  groundShadow(art, 0, 206, 90, 8, 0.3),
  body({ fill: art.linear(skin) }),
  filled(art, 0.6, ['#4db8ff', '#0472c9']),
  line(44, -40, 112, -40, { stroke: colours.water, 'stroke-width': 2 }),
  labelled(140, -40, '60%', colours.water),
  [
    [-124, -60, 30],
    [-148, 0, 20],
    [-112, 44, 24],
  ].map(([x, y, size]) => sign('drop', x, y, size, '#8fd0ff')),
];

/**
 * The spread of screenIcons would replace an equal key above it and be replaced by one below it.
 * In the first picture the rings are wider than the 390 units of the page, so its edges cut them
 * to arcs.
 */
export const scaleViews = {
  [`${folder}/backgroundonly`]: picture(390, 844, (art) => [
    rect(0, 0, 390, 844, 0, { fill: art.linear(['#f2f4f7', '#ffffff', '#eef1f5']) }),
    [210, 290, 380].map((r) =>
      circle(195, 330, r, {
        fill: 'none',
        stroke: '#c9d1db',
        'stroke-opacity': 0.35,
        'stroke-width': 1.4,
      }),
    ),
  ]),
  [`${folder}/goal`]: icon('flag', colours.weight),
  [`${folder}/yellowFrame`]: frame(colours.fat),
  [`${folder}/orangeFrame`]: frame(colours.muscle),
  [`${folder}/purpleFrame`]: frame(colours.bones),
  [`${folder}/redFrame`]: frame(colours.hr),
  [`${folder}/pinkFrame`]: frame(colours.bmi),
  [`${folder}/blueFrame`]: frame(colours.water),
  [`${folder}/fatMan`]: icon('figure', colours.fat),
  [`${folder}/muscle`]: icon('muscle', colours.muscle),
  [`${folder}/bone`]: icon('bone', colours.bones),
  [`${folder}/heartBeat`]: picture(48, 48, () => [
    sign('heart', 24, 24, 44, colours.hr),
    placed(24, 22.5, 0.9, sign('pulse', 0, 0, 34, '#fff', { width: 2.4 })),
  ]),
  [`${folder}/colorPieChart`]: picture(200, 96, colourChart),
  [`${folder}/water`]: icon('drop', colours.water),
  [`${folder}/tabBarDashBoard`]: icon('dashboard', ink),
  [`${folder}/tabBarHistory`]: icon('calendar', ink),
  [`${folder}/tabBarGoal`]: icon('target', ink),
  [`${folder}/tabBarSetting`]: icon('gear', ink),
  [`${folder}/tabBarUnderline`]: picture(80, 20, () => rect(4, 7, 72, 6, 3, { fill: '#d42625' })),
  [`${folder}/drawerMenu`]: picture(48, 48, () =>
    path('M7 13H41M7 24H41M7 35H29', {
      fill: 'none',
      stroke: '#20232c',
      'stroke-width': 4,
      'stroke-linecap': 'round',
    }),
  ),
  [`${folder}/circleBackground`]: picture(300, 300, disc),
  [`${folder}/homeGreyBackground`]: picture(390, 380, (art) => [
    path('M0 22Q195-14 390 22V380H0z', { fill: art.linear(['#e6e9ee', '#f3f5f7']) }),
  ]),
  [`${folder}/calendarIcon`]: picture(100, 100, calendar),
  [`${folder}/unknownUser`]: picture(100, 100, unknown),
  [`${folder}/fullBattery`]: battery(3, '#3ac54a'),
  [`${folder}/mediumBattery`]: battery(2, '#f0ad00'),
  [`${folder}/lowBattery`]: battery(1, '#d42625'),
  [`${folder}/info`]: picture(48, 48, () => [
    circle(24, 24, 20, { fill: 'none', stroke: ink, 'stroke-width': 3.4 }),
    sign('info', 24, 24, 34, ink, { width: 2.8 }),
  ]),
  [`${folder}/Icon-PopUp-Info`]: picture(60, 60, (art) => [
    circle(30, 30, 28, { fill: art.linear(['#e8453d', '#c41f1e']) }),
    sign('info', 30, 30, 44, '#fff', { width: 2.6 }),
  ]),
  ...screenIcons,
  [`${folder}/addWeightMeasurement/bmi`]: row(
    centred('BMI', 40, 40, 26, { fill: colours.weight, weight: 'semi' }),
  ),
  [`${folder}/addWeightMeasurement/date`]: row(sign('calendar', 40, 40, 46, colours.weight)),
  [`${folder}/addWeightMeasurement/time`]: row(sign('clock', 40, 40, 46, colours.weight)),
  [`${folder}/addWeightMeasurement/weight`]: row(sign('scale', 40, 40, 44, colours.weight)),
  [`${folder}/goalWeight/checkered`]: picture(80, 80, checkered),
  [`${folder}/goalWeight/red`]: goalDisc('#d42625'),
  [`${folder}/goalWeight/goal`]: goalDisc('#23a84a'),
  [`${folder}/goalWeight/left`]: goalDisc('#048aef'),
  [`${folder}/goalWeight/avgLoss`]: goalDisc('#ff7a33'),
  [`${folder}/goalWeight/goalIcon`]: picture(80, 80, (art) => [
    circle(40, 40, 38, { fill: art.linear(['#c9d1db', '#a4afbd']) }),
    sign('target', 40, 40, 52, '#fff'),
  ]),
  [`${folder}/goalWeight/editGoalLine`]: picture(12, 160, (art) => [
    rect(4.5, 0, 3, 160, 1.5, {
      fill: art.linear([
        ['#d42625', 0, 0],
        ['#d42625', 0.5, 1],
        ['#d42625', 1, 0],
      ]),
    }),
    circle(6, 80, 5, { fill: '#d42625' }),
  ]),
  [`${folder}/tutorial/weightTrend`]: lesson(scaleScreens.trend()),
  [`${folder}/tutorial/userId`]: lesson(scaleScreens.user()),
  [`${folder}/tutorial/bmi`]: lesson(scaleScreens.bmi()),
  [`${folder}/tutorial/muscleMass`]: lesson(scaleScreens.muscle()),
  [`${folder}/tutorial/boneMass`]: lesson(scaleScreens.bones()),
  [`${folder}/tutorial/bodyFat`]: lesson(scaleScreens.fat()),
  [`${folder}/tutorial/bodyWater`]: lesson(scaleScreens.water()),
  [`${folder}/tutorial/hr`]: lesson(scaleScreens.hr()),
  [`${folder}/tutorial/weather`]: lesson(scaleScreens.weather()),
  [`${folder}/info/fat`]: standing(220, 430, fatBody),
  [`${folder}/info/mass`]: standing(430, 430, muscleBody),
  [`${folder}/info/water`]: standing(430, 430, waterBody),
};

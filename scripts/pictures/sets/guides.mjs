/*
 * Builds a table from picture names to records of width, height and a draw function, which takes
 * art and returns nested lists of SVG shapes. For the earbuds, a topic lists step names, and each
 * name finds both a drawing in scenes and a sentence in words; guide stacks them as panels on one
 * page. The watch pictures share the red press marks: one set stacks its steps with sentences, the
 * other gives each step a picture of its own. Shapes are made only when draw runs, so loading the
 * module just fills the table.
 */
import { sign } from '../kit/glyphs.mjs';
import { arc, circle, ellipse, group, line, path, placed, rect } from '../kit/svg.mjs';
import { text } from '../kit/type.mjs';
import { chargingCase, earbud } from '../parts/earbuds.mjs';
import { linkPanel, phone, press } from '../parts/phone.mjs';
import { panel } from '../parts/faces/panel.mjs';
import { touchKey } from '../parts/faces/shown.mjs';
import { status } from '../parts/faces/status.mjs';
import { themes } from '../parts/faces/themes.mjs';
import { watches } from '../parts/watches.mjs';
import { paragraph } from '../words/paragraph.mjs';
import { words } from '../words/words.mjs';

/** The guides that explain a device, a page for each topic and language. */

const red = '#d42625';
/**
 * Spread this before any property that should differ, since the later one wins: hold draws its
 * ring 4 wide in place of 5 that way.
 */
const bold = {
  stroke: red,
  'stroke-width': 5,
  'stroke-linecap': 'round',
  'stroke-linejoin': 'round',
};
/**
 * At 0 degrees the arrow points up, at 180 down. SVG applies the rotation before the translation
 * here, so the arrow turns about its own middle, and x and y remain the place of that middle.
 */
const arrow = (x, y, degrees) =>
  group(
    { transform: `translate(${x} ${y}) rotate(${degrees})` },
    path('M0 12V-12M-9-3 0-12 9-3', { fill: 'none', ...bold }),
  );
const bud = (art, size = 0.72) => placed(-4, 4, size, earbud(art, 'left'));
const box = (art, inside, y = 14) =>
  placed(0, y, 0.4, chargingCase(art, { left: inside, right: inside }));
/**
 * The marks stand 24 units apart in one column: a count of 3 gives y = -4, 20 and 44.
 */
const taps = (count) =>
  Array.from({ length: count }, (_, index) => press(44, index * 24 - 4, 6, red));
/**
 * The disc reaches x = 54 (37 + 17), just inside the room a scene has. Scenes put it last in their
 * lists, so that it lies over the art.
 */
const note = (name, colour = red) => [
  circle(37, 35, 17, { fill: colour, stroke: '#fff', 'stroke-width': 3 }),
  sign(name, 37, 35, 21, '#fff', { width: 3 }),
];
const screen = (art, content) => placed(0, 0, 0.27, phone(art, 'android', content));

/** What each sentence is about, within 55 units around 0, 0. */
const scenes = {
  takeOut: (art) => [
    placed(0, 28, 0.34, chargingCase(art, { left: false, right: false })),
    placed(-27, -31, 0.3, earbud(art, 'left')),
    placed(27, -31, 0.3, earbud(art, 'right')),
    arrow(0, -22, 0),
  ],
  openApp: (art) => [
    screen(art, [
      rect(-50, -107, 100, 214, 0, { fill: '#fff' }),
      rect(-44, -78, 88, 34, 7, { fill: red }),
      sign('down', 0, -61, 26, '#fff', { width: 3 }),
      circle(0, 10, 26, { fill: '#dfe3e9' }),
    ]),
    press(16, -16, 7, red),
  ],
  stayClose: (art) => [
    placed(-24, 0, 0.22, phone(art, 'android', linkPanel(art))),
    placed(27, 2, 0.46, earbud(art, 'left')),
    [9, 16].map((r) => arc(-2, 0, r, 60, 120, { ...bold, stroke: '#0e8edf', 'stroke-width': 3.4 })),
  ],
  putBack: (art) => [box(art, true, 20), arrow(0, -38, 180)],
  putIn: (art) => box(art, true),
  cable: (art) => [
    path('M0 42C0 60 46 50 46 18V-26', { fill: 'none', stroke: '#4a4f57', 'stroke-width': 5 }),
    rect(39, -42, 14, 18, 3, { fill: '#20232c' }),
    rect(42, -51, 8, 10, 1, { fill: '#a4a9b1' }),
    placed(-8, 8, 0.36, chargingCase(art)),
  ],
  greenLight: (art) => [
    box(art, true, 2),
    circle(0, 34, 13, { fill: 'none', stroke: '#2fb84a', 'stroke-width': 4 }),
  ],
  openSettings: (art) => screen(art, linkPanel(art)),
  // The chosen row spans y from -13 to 13, while the plain rows end at -16 and begin at 16, so the
  // red outline keeps clear of both.
  select: () => [
    [-27, 27].map((y) => [
      rect(-44, y - 11, 88, 22, 6, { fill: '#fff' }),
      rect(-36, y - 2.5, y < 0 ? 44 : 32, 5, 2.5, { fill: '#c9ced6' }),
    ]),
    rect(-47, -13, 94, 26, 7, { fill: '#fff', stroke: red, 'stroke-width': 3 }),
    text('Oryne', -38, 5.2, 15, { anchor: 'start', fill: '#20232c', weight: 'semi' }),
    press(32, 2, 6, red),
  ],
  tapOnce: (art) => [bud(art), taps(1)],
  tapTwice: (art) => [bud(art), taps(2)],
  tapThrice: (art) => [bud(art), taps(3)],
  hold: (art) => [
    bud(art),
    press(40, 0, 6.5, red),
    arc(40, 0, 15, 0, 285, { ...bold, 'stroke-width': 4 }),
  ],
  call: (art) => [bud(art), note('phone', '#2fb84a')],
  // Each triple holds the middle x, the half width r and the size letter, and the shape scales
  // with r. The middle one spans -19 to 9, which leaves gaps of 6 and 7 to its neighbours; a
  // larger r means moving the x values too.
  fit: () =>
    [
      [-36, 11, 'S'],
      [-5, 14, 'M'],
      [34, 18, 'L'],
    ].map(([x, r, size]) => [
      rect(x - r * 0.36, -12, r * 0.72, r + 14, 3, { fill: '#3a3f47' }),
      path(
        `M${x - r} ${r - 10}C${x - r} ${-r - 18} ${x + r} ${-r - 18} ${x + r} ${r - 10}Q${x} ${r - 2} ${x - r} ${r - 10}z`,
        {
          fill: '#6b7079',
        },
      ),
      ellipse(x - r * 0.34, -r * 0.55 - 6, r * 0.22, r * 0.46, { fill: '#d3d8df' }),
      text(size, x, 44, 14, { fill: '#20232c', weight: 'semi' }),
    ]),
  // The arrowhead is placed by hand on the end of the arc, 128 degrees clockwise from the top at
  // radius 46: 46 × sin 128° is 36.2 and -46 × cos 128° is 28.3. A new radius or end angle needs
  // new numbers in its transform.
  turn: (art) => [
    bud(art, 0.6),
    arc(0, 0, 46, 30, 128, bold),
    path('M-9 9 0 0 9 9', { fill: 'none', transform: 'translate(36.2 28.3) rotate(212)', ...bold }),
  ],
  sound: () =>
    [-32, -16, 0, 16, 32].map((x, index) => {
      // The height of the knob; red fills the track from there down to 36. The first slider, at
      // 10, is red over 26 of its 72 units. This list must be as long as the list of x values.
      const y = [10, -14, 4, -22, -6][index];
      return [
        line(x, -36, x, 36, { stroke: '#c9ced6', 'stroke-width': 5, 'stroke-linecap': 'round' }),
        line(x, y, x, 36, { stroke: red, 'stroke-width': 5, 'stroke-linecap': 'round' }),
        circle(x, y, 6.5, { fill: '#fff', stroke: red, 'stroke-width': 3 }),
      ];
    }),
  clean: (art) => [bud(art), note('drop', '#0e8edf')],
  noSound: (art) => [box(art, true, 18), arrow(-14, -38, 180), arrow(14, -38, 0)],
  notListed: (art) => [screen(art, linkPanel(art)), note('turn', '#0e8edf')],
  notCharging: (art) => [box(art, false), note('bolt', '#f0a000')],
};

/**
 * The order of the keys sets the file numbers, and the order within a list sets the panels from
 * top to bottom. Every step name must exist in scenes and in the words of each language.
 */
const topics = {
  charge: ['putIn', 'cable', 'greenLight'],
  gestures: ['tapOnce', 'tapTwice', 'tapThrice', 'hold', 'call'],
  connect: ['takeOut', 'openSettings', 'select'],
  troubleshooting: ['noSound', 'notListed', 'notCharging'],
  tips: ['fit', 'turn', 'sound', 'clean'],
  update: ['takeOut', 'openApp', 'stayClose', 'putBack'],
};
const counted = ['charge', 'connect', 'update'];

const guide = (topic, language) => ({
  width: 370,
  height: 720,
  draw: (art) => {
    const steps = topics[topic];
    // Four units stay free at the top and the bottom, and 12 between panels. Five steps get (712 -
    // 48) / 5 = 132.8 each and four get 169; three would get 229 but are held to 180, which leaves
    // the foot of the page empty.
    const height = Math.min(180, (712 - 12 * (steps.length - 1)) / steps.length);
    return steps.map((step, index) => {
      const middle = 4 + height / 2 + index * (height + 12);
      // A panel of 132.8 scales its scene by 0.95. The limit of 1.18 turns the 55 units of a scene
      // into 65, so that around x = 80 it ends at 145, before the sentence at 158.
      const size = Math.min(1.18, height / 140);
      return [
        rect(6, middle - height / 2, 358, height, 22, { fill: '#f1f3f6' }),
        placed(80, middle, size, scenes[step](art)),
        counted.includes(topic) && [
          circle(30, middle - height / 2 + 24, 13, { fill: red }),
          text(index + 1, 30, middle - height / 2 + 29.6, 16, { fill: '#fff', weight: 'semi' }),
        ],
        paragraph(words[language][step], 158, middle, { width: 178, lines: height > 150 ? 6 : 5 }),
      ];
    });
  },
});

/** The folders, in the order in which their pictures are numbered: six to each, one number apart. */
const folders = {
  EN: 'en',
  FR: 'fr',
  ES: 'es',
  PT: 'pt',
  IT: 'it',
  DE: 'de',
  DT: 'nl',
  PL: 'pl',
  RU: 'ru',
  GK: 'el',
  CZ: 'cs',
  CHS: 'zh',
  CHT: 'zh_tw',
  JP: 'ja',
  KR: 'ko',
  TH: 'th',
};
const earbudsGuides = Object.entries(folders).flatMap(([folder, language], place) =>
  Object.keys(topics).map((topic, index) => {
    // With six topics, EN takes 02 to 07 and FR 09 to 14, so 08 stays unused; the last folder ends
    // at 112. A seventh topic would fill the gap, and an eighth would repeat the next folder's
    // first number.
    const number = String(2 + place * 7 + index).padStart(2, '0');
    return [
      `EarPhoneImages/UserGuides/${folder}/Oryne-APP-Interfaces-languages-${number}`,
      guide(topic, language),
    ];
  }),
);

/**
 * The order of the keys is the order of the steps, and each key also finds its sentence in words.
 * The const changing is declared further down, which works because this function runs only when a
 * picture is drawn.
 */
const buttonSteps = (art) => ({
  holdButton: [watches.virell(art), press(0, 84, 16, red)],
  holdAgain: [watches.virell(art, changing(art)), press(0, 84, 16, red)],
  stays: [watches.virell(art, status(art, 'paired', { height: 240 }))],
});
const changing = () => [
  rect(-50, -120, 100, 240, 0, { fill: '#040506' }),
  text('10', 0, -14, 56, { fill: '#eef4fb', weight: 'semi' }),
  text('09', 0, 36, 56, { fill: '#7fd0ff', weight: 'light' }),
  touchKey(93),
];

/** How a Virell's face is chosen on the band itself. */
const virellFaces = (language) => ({
  width: 370,
  height: 600,
  draw: (art) =>
    Object.entries(buttonSteps(art)).map(([step, watch], index) => {
      // The middles lie at 100, 300 and 500. Panels 188 high then leave 12 units between them and
      // 6 at both ends of the 600.
      const middle = 100 + index * 200;
      // The watch is clipped to the left 150 units of its panel, so that it can't run into the
      // sentence or the neighbouring panels.
      return [
        rect(6, middle - 94, 358, 188, 22, { fill: '#f1f3f6' }),
        art.clip(rect(6, middle - 94, 150, 188, 22), placed(82, middle, 0.66, watch)),
        circle(30, middle - 70, 13, { fill: red }),
        text(index + 1, 30, middle - 64.4, 16, { fill: '#fff', weight: 'semi' }),
        paragraph(words[language][step], 158, middle, { width: 178, lines: 6 }),
      ];
    }),
});

/** The same for the Virell Plus, whose captions stand under the pictures. */
const plusFace = (ground, theme, clock) => (art) => [
  panel(art, themes[theme], { height: 222, ground, clock, values: [] }),
  touchKey(95),
];
/**
 * The position in this list becomes the file name, counted from 1. plusFace returns a function,
 * hence the second call with art.
 */
const virellPlusFaces = [
  (art) => [watches.virellPlus(art), press(0, 88, 17, red)],
  (art) => [watches.virellPlus(art, plusFace('hills', 'blue', 'thin')(art)), press(0, 88, 17, red)],
  (art) => [
    watches.virellPlus(art, plusFace('petals', 'violet', 'stack')(art)),
    circle(44, 92, 22, { fill: '#2fb84a', stroke: '#fff', 'stroke-width': 4 }),
    sign('check', 44, 92, 28, '#fff', { width: 3 }),
  ],
];
const onBand = (draw) => ({
  width: 200,
  height: 364,
  draw: (art) => placed(100, 182, 1.24, draw(art)),
});

/**
 * The earbuds guides are filed by folder code and the Virell pictures by language code, so the
 * same language is DT in one and nl in the other.
 */
export const guides = {
  ...Object.fromEntries(earbudsGuides),
  ...Object.fromEntries(
    virellPlusFaces.map((draw, index) => [`watchface/virellPlus/${index + 1}`, onBand(draw)]),
  ),
  ...Object.fromEntries(
    Object.values(folders).map((language) => [
      `watchface/virell/${language}`,
      virellFaces(language),
    ]),
  ),
};

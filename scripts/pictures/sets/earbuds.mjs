/*
 * Draws the earbud pictures and the controls of the equaliser. The larger scenes are laid out
 * around their middle, while the laptop and the small controls use coordinates from the top left
 * corner. Controls come in separate parts, such as a switch's base and its knob, with one function
 * for each shape and the colours as its argument, so that the states of a control differ in
 * nothing else.
 */
import { sign } from '../kit/glyphs.mjs';
import { groundShadow, halo, roundedPath } from '../kit/paint.mjs';
import { arc, at, circle, group, path, placed, rect } from '../kit/svg.mjs';
import { chargingCase, earbud, mark } from '../parts/earbuds.mjs';

/**
 * Puts 0, 0 in the middle of the picture, so left and right mirror by the sign of x.
 */
const square = (draw) => ({ width: 320, height: 320, draw: (art) => at(160, 160, draw(art)) });
/**
 * Gives the side that stays in the case.
 */
const other = { left: 'right', right: 'left' };

/** One earbud taken out while the other stays in the case. */
const takenOut = (side) =>
  square((art) => {
    // The arrow below shares this x with the earbud, so it points straight up at it.
    const x = side === 'left' ? -52 : 52;
    // The computed key comes last and overrides one of the two `false` values: for `left` the case
    // holds only the right earbud.
    return [
      groundShadow(art, 0, 150, 140, 10, 0.3),
      placed(0, 60, 0.94, chargingCase(art, { left: false, right: false, [other[side]]: true })),
      placed(x, -76, 0.86, earbud(art, side)),
      path(`M${x} 52V18M${x - 10} 28l10-11 10 11`, {
        fill: 'none',
        stroke: '#d42625',
        'stroke-width': 4.5,
        'stroke-linecap': 'round',
        'stroke-linejoin': 'round',
      }),
    ];
  });

const linked = (side) =>
  square((art) => [
    [84, 110, 136].map((r, index) => {
      // The arcs fade outwards: 0.75, 0.51 and 0.27. A fourth radius would get 0.03 and hardly
      // show.
      const look = {
        stroke: '#0e8edf',
        'stroke-width': 5,
        'stroke-opacity': 0.75 - index * 0.24,
        'stroke-linecap': 'round',
      };
      // Both arcs span 56 degrees, and the second is the first turned by 180, so the waves leave
      // on opposite sides.
      return [arc(0, 0, r, 62, 118, look), arc(0, 0, r, 242, 298, look)];
    }),
    placed(side === 'left' ? -6 : 6, 10, 1.5, earbud(art, side)),
  ]);

/**
 * The lid ends at y 184, where the base begins. The red bar lies over the grey one with the same
 * left end and fills 66 of 104, about 63 percent.
 */
const laptop = (art) => [
  groundShadow(art, 160, 222, 150, 12, 0.3),
  path(roundedPath(48, 34, 224, 150, 12), { fill: art.linear(['#8b919b', '#4a4f57']) }),
  path(roundedPath(53, 39, 214, 140, 8), { fill: '#0b0c0e' }),
  rect(59, 46, 202, 126, 3, { fill: art.linear(['#dfe8f2', '#f7f9fb'], [0, 0, 1, 1]) }),
  rect(84, 64, 152, 90, 8, { fill: '#fff' }),
  mark(160, 91, 15, '#20232c'),
  rect(108, 124, 104, 7, 3.5, { fill: '#dfe3e9' }),
  rect(108, 124, 66, 7, 3.5, { fill: '#d42625' }),
  path('M22 184H298L304 202C304 208 300 212 294 212H26C20 212 16 208 16 202z', {
    fill: art.linear(['#dfe2e6', '#a4a9b1', '#7b818a']),
  }),
  path('M132 184H188C188 190 185 192 181 192H139C135 192 132 190 132 184z', { fill: '#7b818a' }),
];

/** The parts of the equaliser's switch, sliders and buttons. */
const switchBase = (colours) => ({
  width: 120,
  height: 60,
  // The outline is inset by half its stroke: at 3 with width 2 it covers 2 to 4 and stays within
  // the body.
  draw: (art) => [
    rect(2, 2, 116, 56, 28, { fill: art.linear(colours) }),
    rect(3, 3, 114, 54, 27, {
      fill: 'none',
      stroke: '#000',
      'stroke-opacity': 0.22,
      'stroke-width': 2,
    }),
  ],
});
const knob = (colour) => ({
  width: 64,
  height: 64,
  // The shadow is the same circle 3 lower. It ends at 35 + 28 = 63, just inside the picture's 64,
  // so a larger offset would be cut off.
  draw: (art) => [
    circle(32, 35, 28, { fill: '#000', 'fill-opacity': 0.16 }),
    circle(32, 32, 28, { fill: art.linear(['#ffffff', '#dfe2e6'], [0.2, 0, 0.8, 1]) }),
    circle(32, 32, 8, { fill: colour }),
  ],
});
const button = (colours) => ({
  width: 240,
  height: 80,
  // A corner of 35 is half the height of 70, which makes the ends full half circles; the inner
  // ring keeps this with 33 of 66. The shadow reaches y 77 of 80.
  draw: (art) => [
    rect(4, 7, 232, 70, 35, { fill: '#000', 'fill-opacity': 0.14 }),
    rect(4, 4, 232, 70, 35, { fill: art.linear(colours) }),
    rect(6, 6, 228, 66, 33, {
      fill: 'none',
      stroke: '#fff',
      'stroke-opacity': 0.3,
      'stroke-width': 2,
    }),
  ],
});
const save = (colours) => ({
  width: 100,
  height: 100,
  // The shadow ends at 53 + 45 = 98 of 100, which leaves room for only 2 more.
  draw: (art) => [
    circle(50, 53, 45, { fill: '#000', 'fill-opacity': 0.14 }),
    circle(50, 50, 45, { fill: art.linear(colours) }),
    sign('down', 50, 50, 50, '#fff', { width: 2.2 }),
  ],
});
/**
 * Shared by the preset and save buttons, so a change here affects both.
 */
const red = ['#e8453d', '#b50000'];
const gray = ['#9aa0a8', '#6b7079'];

const topic = (name) => ({
  width: 80,
  height: 80,
  // The sign is white without a ground of its own, so it shows only on a coloured or dark surface.
  draw: () => sign(name, 40, 40, 52, '#fff', { width: 1.9 }),
});

/**
 * The keys are the picture paths, and the number says which scene: 3 and 4 take one earbud out of
 * the case, 5 and 6 show one with waves, 7 shows the two leaning apart.
 */
export const earbuds = {
  'EarPhoneImages/oryne_3': takenOut('left'),
  'EarPhoneImages/oryne_4': takenOut('right'),
  'EarPhoneImages/oryne_5': linked('left'),
  'EarPhoneImages/oryne_6': linked('right'),
  'EarPhoneImages/oryne_7': square((art) => [
    groundShadow(art, 0, 140, 120, 10, 0.25),
    group({ transform: 'translate(-84 18) rotate(-6) scale(1.3)' }, earbud(art, 'left')),
    group({ transform: 'translate(84 18) rotate(6) scale(1.3)' }, earbud(art, 'right')),
  ]),
  'EarPhoneImages/macLaptop': { width: 320, height: 240, draw: laptop },
  'EarPhoneImages/switchBaseRed': switchBase(['#b50000', '#e8453d']),
  'EarPhoneImages/switchBaseGrey': switchBase(['#8b9098', '#b4b9c0']),
  'EarPhoneImages/turnOnButton': knob('#d42625'),
  'EarPhoneImages/turnOffButton': knob('#9aa0a8'),
  'EarPhoneImages/bar': {
    width: 16,
    height: 240,
    // The bar is 6 wide in a picture of 16, with 5 free on both sides, so it stays centred under
    // the wider slider button.
    draw: (art) => rect(5, 0, 6, 240, 3, { fill: art.across(['#c3c7cd', '#e3e6ea']) }),
  },
  'EarPhoneImages/sliderButton': {
    width: 64,
    height: 64,
    // The halo's outline sits 2 lower than the button's. The shaded body is drawn over it, so that
    // the halo shows only around the edge, mostly below.
    draw: (art) => [
      path(roundedPath(8, 18, 48, 28, 14), { fill: '#fff' }),
      halo(roundedPath(9, 20, 46, 28, 14), { spread: 5, steps: 4, opacity: 0.06 }),
      path(roundedPath(8, 18, 48, 28, 14), { fill: art.linear(['#ffffff', '#d3d7dc']) }),
      rect(20, 30.5, 24, 3, 1.5, { fill: '#8b919b' }),
    ],
  },
  'EarPhoneImages/PresetSettingRed': button(red),
  'EarPhoneImages/PresetSettingGray': button(gray),
  'EarPhoneImages/saveButton': save(red),
  'EarPhoneImages/saveButtonUnavailable': save(['#c3c7cd', '#a5aab2']),
  'EarPhoneImages/ota_update_icon': topic('down'),
  'EarPhoneImages/charge_icon': topic('bolt'),
  'EarPhoneImages/connect_icon': topic('rune'),
  'EarPhoneImages/gestures_icon': topic('tap'),
  'EarPhoneImages/tips_tricks_icon': topic('bulb'),
  'EarPhoneImages/troubleshooting_icon': topic('question'),
};

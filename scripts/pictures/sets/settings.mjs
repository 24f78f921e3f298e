/*
 * Collects the pictures for night mode, calibration, the watch's buttons, the camera and two
 * emblems in one table keyed by path. Each entry has a width, a height and a draw function that is
 * handed art when the picture is drawn. The calibration pictures share one size, one centre and
 * one scale, because the hands are separate pictures that have to fit the dial beneath them.
 */
import { sign } from '../kit/glyphs.mjs';
import { glow, metals } from '../kit/paint.mjs';
import { at, circle, path, placed, rect } from '../kit/svg.mjs';
import { bars, hand, hands, track } from '../parts/faces/dial.mjs';
import { hybridDial } from '../parts/faces/shown.mjs';
import { watches } from '../parts/watches.mjs';

/**
 * The names become the ends of the paths, as in hasDialBlue and noDialBlue, so each colour added
 * here yields two more pictures.
 */
const nightColours = { Blue: '#2f9bff', White: '#f2f5f8', Green: '#2fe08a' };

/** The watch's hands in one colour on black, with a dial or without. */
const night = (colour, hasDial) => ({
  width: 200,
  height: 200,
  // Without a dial the list begins with false instead of marks, and the hands reach further, 1.08
  // against 0.95.
  draw: (art) => [
    circle(100, 100, 99, { fill: art.radial(['#14171c', '#030304']) }),
    placed(100, 100, 0.95, [
      hasDial && [
        track(92, 60, { length: 5, width: 1, colour, opacity: 0.7 }),
        bars(86, { length: 16, width: 4.5, colour }),
      ],
      hands({ colour, second: false, width: 8, reach: hasDial ? 0.95 : 1.08, shadow: false }),
    ]),
  ],
});

/** Layers of one size, so that they lie on one another and the hands turn around the middle. */
const layer = (draw) => ({ width: 300, height: 300, draw: (art) => at(150, 150, draw(art)) });
/**
 * Used for the watch and for the lone hands alike; scaling only one of them would make the hands
 * too long or too short for the dial.
 */
const dialScale = 1.08;
/**
 * The hand is drawn at angle 0, so turning the whole picture sets the time. Lengths are given
 * before scaling: the hour hand's 45 becomes 48.6 and the minute hand's 69 becomes 74.5.
 */
const loneHand = (length, width) =>
  layer(() =>
    placed(0, 0, dialScale, [
      hand(0, length, width, { shape: 'dauphine', colour: '#f7f8fa', shadow: true }),
      circle(0, 0, 5, { fill: '#c9ced6' }),
      circle(0, 0, 2, { fill: metals.steel.dark }),
    ]),
  );

const white = (name) => ({
  width: 64,
  height: 64,
  draw: () => sign(name, 32, 32, 46, '#fff', { width: 1.8 }),
});

/**
 * The tile spans 11 to 139 both ways, so its middle is 75,75, around which callers draw. Here draw
 * is finished markup and not a function.
 */
const emblem = (colours, draw) => ({
  width: 150,
  height: 150,
  draw: (art) => [
    rect(11, 15, 128, 128, 32, { fill: '#000', 'fill-opacity': 0.1 }),
    rect(11, 11, 128, 128, 32, { fill: art.linear(colours, [0.1, 0, 0.9, 1]) }),
    draw,
  ],
});

export const settings = {
  ...Object.fromEntries(
    Object.entries(nightColours).flatMap(([name, colour]) => [
      [`nightmode/hasDial${name}`, night(colour, true)],
      [`nightmode/noDial${name}`, night(colour, false)],
    ]),
  ),
  'calibration/pic_watchbg': layer((art) =>
    art.clip(
      rect(-150, -150, 300, 300, 0),
      placed(0, 0, dialScale, watches.halvo(art, hybridDial(art))),
    ),
  ),
  'calibration/circel': layer((art) =>
    at(0, -86, [glow(art, 0, 0, 20, '#ff2d27', 0.8), circle(0, 0, 8, { fill: '#ff2d27' })]),
  ),
  'calibration/icon_hour': loneHand(45, 9.5),
  'calibration/icon_min': loneHand(69, 8),
  'customwatchbuttons/watch': {
    width: 320,
    height: 480,
    draw: (art) => at(160, 240, watches.halvo(art)),
  },
  'customwatchbuttons/arrow_green': {
    width: 96,
    height: 24,
    // The shaft stops at 10 and the head's tip is at 8, so the round end of the shaft does not
    // stick out beyond the tip.
    draw: () => [
      path('M92 12H10M20 3 8 12 20 21', {
        fill: 'none',
        stroke: '#2fb84a',
        'stroke-width': 4,
        'stroke-linecap': 'round',
        'stroke-linejoin': 'round',
      }),
    ],
  },
  'customwatchbuttons/info_icon': {
    width: 60,
    height: 60,
    draw: () => [
      circle(30, 30, 25, { fill: 'none', stroke: '#4c4e54', 'stroke-width': 3.6 }),
      sign('info', 30, 30, 42, '#4c4e54', { width: 2.6 }),
    ],
  },
  'setting/camera_album': white('picture'),
  'setting/camera_back': white('swap'),
  'setting/camera_capture': {
    width: 120,
    height: 120,
    // The ring's inner edge is at 53 - 3 = 50 and the disc ends at 43, which leaves a clear gap of
    // 7 between them.
    draw: () => [
      circle(60, 60, 53, { fill: 'none', stroke: '#fff', 'stroke-width': 6 }),
      circle(60, 60, 43, { fill: '#fff' }),
    ],
  },
  'apple/appleHealthLogo': emblem(
    ['#ff8a9a', '#e0355c'],
    [sign('heart', 75, 74, 84, '#fff'), sign('pulse', 75, 72, 58, '#e0355c', { width: 2 })],
  ),
  'google/GoogleFit': emblem(
    ['#5fd0b5', '#1487a8'],
    [
      circle(75, 75, 40, {
        fill: 'none',
        stroke: '#fff',
        'stroke-opacity': 0.35,
        'stroke-width': 9,
      }),
      path('M75 35A40 40 0 1 1 36 66', {
        fill: 'none',
        stroke: '#fff',
        'stroke-width': 9,
        'stroke-linecap': 'round',
      }),
      sign('steps', 75, 75, 44, '#fff'),
    ],
  ),
};

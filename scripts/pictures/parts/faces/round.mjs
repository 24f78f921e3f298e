/*
 * Holds a table of complete round faces, each a function from `art` and a theme to a list of
 * shapes in paint order. Most begin with a ground, add marks and values, and end with hands or
 * digits; the values and times are fixed samples, with digits that agree with the default time of
 * the hands. The faces share no state, so one can be changed without touching the others. Some
 * paint beyond the radius of 100 and count on the case to clip them to its glass.
 */
import { sign } from '../../kit/glyphs.mjs';
import { darker, lighter, mix } from '../../kit/paint.mjs';
import { arc, circle, group, line, onCircle, path, rect, turned } from '../../kit/svg.mjs';
import { centred, text } from '../../kit/type.mjs';
import {
  bars,
  dateWindow,
  dots,
  hands,
  numerals,
  rays,
  ring,
  subDial,
  track,
  wedges,
} from './dial.mjs';

/** Faces for round screens, with a radius of 100 around 0, 0. Each takes its colours from a theme. */

const ground = (art, { ground: [inner, middle, outer] }) =>
  circle(0, 0, 100, {
    fill: art.radial([
      [inner, 0],
      [middle, 0.6],
      [outer, 1],
    ]),
  });
/**
 * Takes the angle first, unlike `onCircle`, and returns a pair that can be spread into the x and y
 * of a sign or circle.
 */
const at = (degrees, r) => onCircle(r, degrees);

/**
 * Ties a small dial to the theme: its ground is the middle colour and its pointer the ink.
 */
const small = (art, theme, x, y, r, colour, value) =>
  subDial(art, x, y, r, { colour, ground: theme.ground[1], value, hand: theme.ink });

/**
 * The keys are the names by which a face is chosen, so renaming one breaks whoever asks for it.
 */
export const round = {
  // The three small dials reach out to 70 and leave the top free for the double bar at 12.
  chrono: (art, theme) => [
    ground(art, theme),
    track(95, 60, { length: 4, width: 0.7, colour: theme.ink, opacity: 0.7 }),
    bars(88, {
      length: 13,
      width: 4.5,
      colour: theme.ink,
      // Leaves out the bars beside the small dials.
      skip: (hour) => [3, 6, 9].includes(hour),
    }),
    small(art, theme, -45, 0, 25, theme.second, 0.68),
    small(art, theme, 45, 0, 25, theme.third, 0.82),
    small(art, theme, 0, 45, 25, theme.accent, 0.42),
    hands({ colour: theme.ink, second: theme.accent }),
  ],
  // The date window covers 56.8 to 79.2 on the right and the bars 71 to 88, so the bar at 3 is
  // skipped to keep them apart. The rays come before the marks because they run across the whole
  // dial.
  classic: (art, theme) => [
    ground(art, theme),
    rays(120, theme.ink, 0.05),
    track(95, 60, { length: 3, width: 0.8, colour: theme.ink, opacity: 0.8 }),
    bars(88, { length: 17, width: 4, colour: theme.ink, skip: (hour) => hour === 3 }),
    dateWindow(68, 0, 24, { size: 14 }),
    hands({ shape: 'dauphine', width: 8, colour: theme.ink, second: theme.accent }),
  ],
  // The minute marks lie between 86 and 90, just inside the outer circle at 92, and the numerals
  // stand between them and the inner circle at 52.
  roman: (art, theme) => [
    ground(art, theme),
    circle(0, 0, 92, { fill: 'none', stroke: theme.ink, 'stroke-width': 0.9 }),
    track(88, 60, { length: 4, width: 0.8, colour: theme.ink }),
    numerals(70, 20, theme.ink, { style: 'roman', weight: 'medium' }),
    circle(0, 0, 52, {
      fill: 'none',
      stroke: theme.ink,
      'stroke-opacity': 0.35,
      'stroke-width': 0.8,
    }),
    hands({ shape: 'leaf', width: 8, colour: theme.ink, second: theme.accent }),
  ],
  // The outer band carries the minutes, turned by 6 degrees each, with a triangle in place of 60.
  // The black disc of 79 comes after it and forms the dial proper. A `reach` of 0.86 shortens the
  // second hand from 80 to 68.8, which keeps it off the band. The dots skip the quarter hours,
  // where the four bars stand.
  diver: (art, theme) => [
    circle(0, 0, 100, {
      fill: art.linear([lighter(theme.ground[1], 0.16), theme.ground[2]], [0, 0, 1, 1]),
    }),
    track(89, 60, { length: 6, width: 0.9, colour: theme.ink, opacity: 0.7 }),
    [10, 20, 30, 40, 50].map((minute) =>
      turned(minute * 6, centred(minute, 0, -89, 13, { fill: theme.ink, weight: 'semi' })),
    ),
    path('M-8-97H8L0-82z', { fill: theme.accent }),
    circle(0, 0, 79, { fill: '#07080a' }),
    dots(66, { size: 4.4, colour: theme.ink, skip: (hour) => hour % 3 === 0 }),
    bars(73, { length: 15, width: 6, colour: theme.ink, count: 4 }),
    hands({ colour: theme.ink, inlay: theme.accent, width: 9, reach: 0.86, second: theme.accent }),
  ],
  // Two tracks lie on nearly the same radius: sixty thin marks and twelve thick ones that cover
  // every fifth. Hour 0 is left out of the numerals because the triangle takes its place.
  pilot: (art, theme) => [
    ground(art, theme),
    track(94, 60, { length: 5, width: 1.1, colour: theme.ink }),
    track(93, 12, { length: 8, width: 2.6, colour: theme.ink }),
    numerals(71, 25, theme.ink, { only: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11] }),
    path('M0-84 10-66H-10z', { fill: theme.accent }),
    hands({ shape: 'sword', width: 10, colour: theme.ink, second: theme.accent }),
  ],
  // Without `double: false` the bar at 12 would be wider than the other three.
  minimal: (art, theme) => [
    circle(0, 0, 100, { fill: art.linear([theme.ground[0], theme.ground[2]], [0.1, 0, 0.9, 1]) }),
    bars(86, { length: 20, width: 3, colour: theme.ink, count: 4, double: false }),
    text('THU 24', 0, 44, 11, { fill: theme.accent, weight: 'semi', spacing: 1 }),
    hands({ shape: 'bar', width: 4.4, colour: theme.ink, second: theme.accent }),
  ],
  // Two arcs of 140 degrees leave gaps of 40 at the top and the foot. The left one runs from 200
  // to 340 and is filled to 300.8, so it rises; the right one runs from 20 to 160, is filled to 97
  // and so falls.
  gauges: (art, theme) => [
    ground(art, theme),
    ring(0, 0, 92, 0.72, theme.accent, 6, { from: 200, sweep: 140 }),
    ring(0, 0, 92, 0.55, theme.second, 6, { from: 20, sweep: 140 }),
    numerals(72, 20, theme.ink, { only: [0, 3, 6, 9], weight: 'medium' }),
    sign('steps', ...at(270, 44), 16, theme.accent),
    sign('flame', ...at(90, 44), 16, theme.second),
    text('7 482', 0, 42, 15, { fill: theme.ink }),
    hands({ width: 6, colour: theme.ink, second: theme.third }),
  ],
  // Angle and distance of the stars come from remainders, so the sky is the same on each run: star
  // 1 sits at 137 degrees and a distance of 49. The crescent is a bright disc with a dark one laid
  // over it, moved to the upper left. That dark disc reaches x = -29, so the clip at 23 is needed
  // to keep it inside its well.
  moon: (art, theme) => [
    ground(art, theme),
    Array.from({ length: 26 }, (_, index) =>
      circle(...at(index * 137, 18 + ((index * 31) % 74)), 0.6 + (index % 3) * 0.4, {
        fill: theme.ink,
        'fill-opacity': 0.6,
      }),
    ),
    circle(0, 40, 24, { fill: mix(theme.ground[2], '#000000', 0.4) }),
    art.clip(
      circle(0, 40, 23),
      circle(0, 40, 18, { fill: art.radial(['#fff8e0', '#e2cf9c']) }),
      circle(-12, 36, 17, { fill: darker(theme.ground[2], 0.3) }),
    ),
    dots(88, { size: 2.6, colour: theme.accent }),
    hands({ shape: 'leaf', width: 7, colour: theme.ink, second: false }),
  ],
  // The radii are 11 apart and the rings 8 wide, which leaves 3 between them. Change both
  // together, or the rings touch.
  rings: (art, theme) => [
    ground(art, theme),
    ring(0, 0, 90, 0.78, theme.accent, 8),
    ring(0, 0, 79, 0.62, theme.second, 8),
    ring(0, 0, 68, 0.86, theme.third, 8),
    centred('10:09', 0, -3, 43, { fill: theme.ink, weight: 'semi' }),
    text('THU 24', 0, 34, 13, { fill: theme.second, weight: 'semi', spacing: 1 }),
  ],
  // Hours end at -4 and minutes start at 4, so the pair stays split at the centre whatever the
  // digits. The bar below is filled for 60 of its 84 units.
  digits: (art, theme) => [
    ground(art, theme),
    track(95, 60, { length: 5, width: 1, colour: theme.ink, opacity: 0.5 }),
    text('10', -4, 8, 66, { anchor: 'end', fill: theme.ink, weight: 'bold' }),
    text('09', 4, 8, 66, { anchor: 'start', fill: theme.accent, weight: 'light' }),
    text('THURSDAY 24', 0, -51, 11, { fill: theme.second, weight: 'semi', spacing: 1 }),
    sign('steps', -36, 36, 15, theme.third),
    text('7 482', 7, 42, 19, { fill: theme.ink }),
    rect(-42, 54, 84, 4, 2, { fill: theme.ink, 'fill-opacity': 0.2 }),
    rect(-42, 54, 60, 4, 2, { fill: theme.third }),
  ],
  // The lighter half is a triangle whose corners lie outside the disc, so this face needs the clip
  // of the case. The slanted edge runs from the upper right to the lower left, with the hours
  // above it and the minutes below.
  halves: (art, theme) => [
    circle(0, 0, 100, { fill: theme.ground[2] }),
    path('M-100-100H100L-100 72z', { fill: art.linear([theme.ground[0], theme.ground[1]]) }),
    text('10', -14, -2, 76, { fill: theme.ink, weight: 'bold' }),
    text('09', 20, 62, 76, { fill: theme.accent, weight: 'light' }),
    sign('heart', -58, 22, 15, theme.third),
    text('68', -58, 44, 17, { fill: theme.ink }),
  ],
  // The accent disc is painted before the ridges, so the far one hides its lower part. The ridges
  // are clipped here because their outlines run down to square corners.
  hills: (art, theme) => [
    circle(0, 0, 100, { fill: art.linear([theme.ground[2], theme.ground[1], theme.ground[0]]) }),
    circle(54, -2, 12, { fill: theme.accent }),
    art.clip(
      circle(0, 0, 100),
      path('M-100 24C-64 2-40 26-8 12S52-10 100 14V100H-100z', {
        fill: mix(theme.ground[1], theme.ground[2], 0.5),
      }),
      path('M-100 48C-56 26-24 54 18 40S72 30 100 40V100H-100z', { fill: theme.ground[2] }),
    ),
    text('10:09', 0, -26, 46, { fill: theme.ink, weight: 'medium' }),
    text('THU 24', 0, -64, 11, { fill: theme.ink, weight: 'semi', spacing: 1 }),
    sign('steps', -24, 70, 13, theme.ink),
    text('7 482', 6, 75, 15, { fill: theme.ink }),
  ],
  // The glow is one arc drawn three times, from wide and faint to narrow and solid. The order
  // matters: the bright core has to lie on top. The arc stays open for 20 degrees on either side
  // of 12, where the day is written.
  neon: (art, theme) => [
    circle(0, 0, 100, { fill: '#050507' }),
    [9, 6, 3].map((width, index) =>
      arc(0, 0, 86, 20, 340, {
        stroke: index === 2 ? lighter(theme.accent, 0.5) : theme.accent,
        'stroke-opacity': [0.16, 0.4, 1][index],
        'stroke-width': width,
        'stroke-linecap': 'round',
      }),
    ),
    centred('10', 0, -30, 54, { fill: lighter(theme.accent, 0.35), weight: 'light' }),
    centred('09', 0, 22, 54, { fill: lighter(theme.second, 0.35), weight: 'light' }),
    text('THU', 0, -82, 11, { fill: '#fff', weight: 'semi', spacing: 1 }),
    line(-26, -4, 26, -4, { stroke: theme.accent, 'stroke-width': 1.6 }),
    sign('bolt', 0, 62, 15, theme.second),
  ],
  // Twelve petals, 30 degrees apart, in two alternating colours. They are translucent, so
  // neighbours blend where they overlap.
  flower: (art, theme) => [
    ground(art, theme),
    Array.from({ length: 12 }, (_, index) =>
      path('M0 0C-17-26-15-62 0-84 15-62 17-26 0 0z', {
        transform: `rotate(${index * 30})`,
        fill: index % 2 ? theme.accent : theme.second,
        'fill-opacity': 0.3,
      }),
    ),
    dots(92, { size: 2.4, colour: theme.ink }),
    hands({ shape: 'leaf', width: 8, colour: theme.ink, second: false }),
  ],
  // Twelve triangles stand with their base on the edge and their tip towards the centre. The disc
  // of 56 covers the tips, which end at 44, and calms the ground behind the digits.
  facets: (art, theme) => [
    circle(0, 0, 100, { fill: theme.ground[1] }),
    Array.from({ length: 12 }, (_, index) => {
      // Both ends of the base; for the first facet these are 0, -100 and 50, -86.6.
      const [[x1, y1], [x2, y2]] = [at(index * 30, 100), at(index * 30 + 30, 100)];
      const [x3, y3] = at(index * 30 + 15, 44);
      const n = (value) => value.toFixed(1);
      // As 5 and 12 have no common factor, the steps visit twelve different shades in the order 0,
      // 5, 10, 3, 8 and so on. Neighbours thus differ clearly, where a plain index would give a
      // smooth sweep.
      return path(`M${n(x1)} ${n(y1)}L${n(x2)} ${n(y2)}L${n(x3)} ${n(y3)}z`, {
        fill: mix(theme.ground[0], theme.ground[2], ((index * 5) % 12) / 12),
      });
    }),
    circle(0, 0, 56, { fill: theme.ground[2], 'fill-opacity': 0.85 }),
    centred('10:09', 0, -2, 37, { fill: theme.ink, weight: 'semi' }),
    text('THU 24', 0, 28, 11, { fill: theme.accent, weight: 'semi', spacing: 1 }),
    sign('heart', -10, -31, 12, theme.third),
    text('68', 9, -26.5, 13, { fill: theme.ink }),
  ],
  // The wedges occupy the quarter hours, so the numerals leave out 0, 3, 6 and 9. The four points
  // of the star inherit their opacity from the group and stay faint behind the hands.
  compass: (art, theme) => [
    ground(art, theme),
    track(94, 120, { length: 5, width: 0.6, colour: theme.ink, opacity: 0.6 }),
    wedges(88, { length: 13, width: 9, colour: theme.accent, count: 4 }),
    numerals(66, 15, theme.ink, { only: [1, 2, 4, 5, 7, 8, 10, 11], weight: 'medium' }),
    group(
      { 'fill-opacity': 0.28 },
      [0, 90, 180, 270].map((angle) =>
        path('M0-52 9 0-9 0z', { transform: `rotate(${angle})`, fill: theme.second }),
      ),
    ),
    hands({ shape: 'sword', width: 9, colour: theme.ink, second: theme.accent }),
  ],
};

/*
 * Offers a reload arrow and a battery at five charge levels as records with a size and a draw
 * function.
 */
import { path, rect } from '../kit/svg.mjs';

/** Small signs of the home header. */

const earbudsBattery = (level) => ({
  width: 64,
  height: 32,
  // The bar grows to the right, up to 44 units: a level of 0.5 gives 22. Level 0 puts false in the
  // list instead of a bar. The limit itself counts as low, so battery_25 is red and battery_50
  // green.
  draw: () => [
    rect(2, 4, 53, 24, 7, { fill: 'none', stroke: '#20232c', 'stroke-width': 3 }),
    rect(58, 11, 4, 10, 2, { fill: '#20232c' }),
    level > 0 &&
      rect(6.5, 8.5, 44 * level, 15, 3.5, { fill: level > 0.25 ? '#3ac54a' : '#d42625' }),
  ],
});

const reload = () => [
  path('M43.5 18A20 20 0 1 0 47 27', {
    fill: 'none',
    stroke: '#20232c',
    'stroke-width': 4.5,
    'stroke-linecap': 'round',
  }),
  path('M47 6V20H33z', {
    fill: '#20232c',
    stroke: '#20232c',
    'stroke-width': 2,
    'stroke-linejoin': 'round',
  }),
];

export const home = {
  reload: { width: 54, height: 54, draw: reload },
  ...Object.fromEntries(
    [0, 25, 50, 75, 100].map((level) => [
      `EarPhoneImages/battery_${level}`,
      earbudsBattery(level / 100),
    ]),
  ),
};

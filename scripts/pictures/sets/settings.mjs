import { circle, placed } from '../kit/svg.mjs';
import { bars, hands, track } from '../parts/faces/dial.mjs';

const nightColours = { Blue: '#2f9bff', White: '#f2f5f8', Green: '#2fe08a' };

/** The watch's hands in one colour on black, with a dial or without. */
const night = (colour, hasDial) => ({
  width: 200,
  height: 200,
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

export const settings = Object.fromEntries(
  Object.entries(nightColours).flatMap(([name, colour]) => [
    [`nightmode/hasDial${name}`, night(colour, true)],
    [`nightmode/noDial${name}`, night(colour, false)],
  ]),
);

/*
 * Builds a watch case as a stack of SVG shapes in which later shapes cover earlier ones. The two
 * case functions start with the lugs, lay the metal body over their roots, add bezel or frame,
 * then clip the scaled face to the opening and finish with a rim line and a glare. Colours come
 * from a metal with dark, base, light and shine tones, and gradients and clips are requested from
 * the `art` object that is passed through each helper. Crown, pusher and side key are separate
 * pieces, so the caller decides whether they lie under or over the case.
 */
import { darker, halo, lighter, polished, turnedRing } from '../kit/paint.mjs';
import { circle, group, line, path, placed, rect, short } from '../kit/svg.mjs';

/**
 * Watch cases seen from the front, around 0, 0. A face is drawn on its own units (a round one with
 * a radius of 100, the others 100 wide) and fitted into the glass.
 */

const turnedPart = (art, metal) => art.linear([metal.dark, metal.light, metal.base, metal.dark]);

/** The crown on the right, with the maker's red ring. */
export const crown = (art, x, y, metal, { height = 26, depth = 9, accent = '#d8262c' } = {}) =>
  group(
    {},
    rect(x - 4, y - height * 0.36, 8, height * 0.72, 0, { fill: metal.dark }),
    accent && rect(x + 1.4, y - height * 0.45, 2.6, height * 0.9, 1, { fill: accent }),
    rect(x + 3.6, y - height / 2, depth, height, 3, { fill: turnedPart(art, metal) }),
    line(x + 3.6 + depth / 2, y - height / 2 + 2, x + 3.6 + depth / 2, y + height / 2 - 2, {
      stroke: metal.dark,
      'stroke-opacity': 0.6,
      'stroke-width': depth - 2,
      'stroke-dasharray': '.9 1.7',
    }),
  );

/** A push-button at the edge of a round case; the angle counts from 3 o'clock. */
export const pusher = (art, degrees, metal, { r = 112, width = 26, depth = 8 } = {}) =>
  group(
    { transform: `rotate(${degrees})` },
    rect(r - 4, -width * 0.28, 9, width * 0.56, 0, { fill: metal.dark }),
    rect(r + 3, -width / 2, depth, width, 2.6, { fill: turnedPart(art, metal) }),
  );

/** A flat button along the side of a straight case. */
export const sideKey = (art, x, y, metal, height = 34) =>
  rect(x - 3, y - height / 2, 7, height, 3, { fill: turnedPart(art, metal) });

/**
 * Draws four separate lugs from one outline by flipping it across both axes. Both ends of the
 * outline start inside the radius `r`, so the case disc painted afterwards hides the joints; drawn
 * later, the lugs would show their cut roots.
 */
const horn = (art, metal, r, reach) =>
  [-1, 1].flatMap((up) =>
    [-1, 1].map((side) => {
      // Takes a point of the lower right lug and flips it by the two signs. The `H` command in the
      // outline has no y, so it applies `side` by itself.
      const n = (x, y) => `${short(side * x)} ${short(up * y)}`;
      const d = `M${n(r * 0.9, r * 0.42)}C${n(r * 0.82, r * 0.66)} ${n(r * 0.71, reach * 0.84)} ${n(r * 0.68, reach - 5)}Q${n(r * 0.67, reach)} ${n(r * 0.64, reach)}H${short(side * r * 0.58)}Q${n(r * 0.545, reach)} ${n(r * 0.545, reach - 4)}L${n(r * 0.53, r * 0.7)}z`;
      // The gradient runs the other way on two of the lugs, so that diagonal neighbours mirror
      // each other.
      return path(d, {
        fill: polished(art, metal, side * up > 0 ? [0, 0, 1, 0.8] : [1, 0, 0, 0.8]),
        stroke: metal.dark,
        'stroke-width': 0.8,
      });
    }),
  );

/**
 * Draws two broad pieces, top and bottom, each spanning the case from left to right. They taper
 * from 0.78 of the radius to 0.58: with `r` at 112 that is from 87.4 to 65 on either side of the
 * middle.
 */
const shoulders = (art, metal, r, reach) =>
  [-1, 1].map((up) => {
    // Flips only y, because the outline already contains its left and right half.
    const n = (x, y) => `${short(x)} ${short(up * y)}`;
    const [wide, narrow] = [r * 0.78, r * 0.58];
    const d = `M${n(-wide, r * 0.5)}C${n(-wide + 6, r * 0.85)} ${n(-narrow - 4, reach - 14)} ${n(-narrow, reach - 4)}Q${n(-narrow + 1, reach)} ${n(-narrow + 7, reach)}H${short(narrow - 7)}Q${n(narrow - 1, reach)} ${n(narrow, reach - 4)}C${n(narrow + 4, reach - 14)} ${n(wide - 6, r * 0.85)} ${n(wide, r * 0.5)}z`;
    return path(d, {
      fill: art.across([
        metal.dark,
        [metal.light, 0.16],
        [metal.base, 0.4],
        [metal.base, 0.7],
        metal.dark,
      ]),
    });
  });

/**
 * Lays a white sheen over the upper left of the glass, fading from 0.2 to 0.01. `width` and
 * `height` are half sizes measured from the centre, so -1, -1 is the top left corner; full sizes
 * would push the curve out of the clip.
 */
const glareOn = (art, shape, width, height) => {
  const n = (x, y) => `${short(x * width)} ${short(y * height)}`;
  return art.clip(
    shape,
    path(`M${n(-1, -1)}L${n(0.45, -1)}C${n(0.1, -0.25)} ${n(-0.5, 0.35)} ${n(-1, 0.6)}z`, {
      fill: art.linear(
        [
          ['#fff', 0, 0.2],
          ['#fff', 0.5, 0.05],
          ['#fff', 1, 0.01],
        ],
        [0, 0, 0.7, 0.9],
      ),
    }),
  );
};

/**
 * Dark at the upper left and light at the lower right, the reverse of a raised edge, which makes
 * the glass look sunk.
 */
const rim = (art) =>
  art.linear(
    [
      ['#000', 0, 0.9],
      ['#fff', 1, 0.4],
    ],
    [0.2, 0, 0.8, 1],
  );

/** Lugs are `horns` for a strap of its own, `shoulders` for one that grows out of the case. */
export const roundCase = (
  art,
  {
    r = 112,
    metal,
    bezel = 'turned',
    bezelMetal = metal,
    bezelWidth = 15,
    lugs = 'horns',
    reach = r * 1.02,
    marks,
    face,
  },
) => {
  // With the defaults this is 112 - 6 - 15 = 91. The face is clipped at 89.5 and scaled by 0.895,
  // which brings its radius of 100 exactly to the clip.
  const glass = r - 6 - bezelWidth;
  // A name for `lugs` other than the two keys makes the call throw, while an unknown `bezel` just
  // leaves the dark disc bare. `marks` come after the bezel and before the black glass, so what
  // reaches inside the glass radius is covered.
  return group(
    {},
    { horns: horn, shoulders }[lugs](art, metal, r, reach),
    circle(0, 0, r, { fill: polished(art, metal) }),
    circle(0, 0, r - 2, {
      fill: 'none',
      stroke: metal.shine,
      'stroke-opacity': 0.4,
      'stroke-width': 0.9,
    }),
    circle(0, 0, r - 5, { fill: darker(bezelMetal.dark, 0.35) }),
    bezel === 'turned' && turnedRing(art, bezelMetal, 0, 0, r - 5.5 - bezelWidth / 2, bezelWidth),
    bezel === 'plain' &&
      circle(0, 0, r - 5.5, {
        fill: art.linear(
          [lighter(bezelMetal.base, 0.12), bezelMetal.base, bezelMetal.dark],
          [0.15, 0, 0.85, 1],
        ),
      }),
    marks,
    circle(0, 0, glass, { fill: '#050506' }),
    art.clip(circle(0, 0, glass - 1.5), placed(0, 0, (glass - 1.5) / 100, face)),
    circle(0, 0, glass - 0.6, { fill: 'none', stroke: rim(art), 'stroke-width': 1.6 }),
    glareOn(art, circle(0, 0, glass - 1.5), glass, glass),
  );
};

/** A case with straight sides; `edge` is the width of its frame, `border` the black around the screen. */
export const straightCase = (
  art,
  { width, height, corner, metal, edge = 7, border = 6, reach = 12, lug = width * 0.74, face },
) => {
  // Gives x, y, width, height and corner of the case outline moved inwards. The corner shrinks by
  // the same inset, which keeps nested frames parallel, but stops at 3. For a case of 100 by 120
  // with a corner of 20, an inset of 13 gives -37, -47, 74, 94 and 7.
  const box = (inset) => [
    inset - width / 2,
    inset - height / 2,
    width - 2 * inset,
    height - 2 * inset,
    Math.max(corner - inset, 3),
  ];
  // The face is scaled by the width of this opening alone, so its own height has to suit the
  // proportions of the screen.
  const screen = rect(...box(edge + border));
  return group(
    {},
    lug &&
      rect(-lug / 2, -height / 2 - reach, lug, height + 2 * reach, 6, {
        fill: art.across([
          metal.dark,
          [metal.light, 0.12],
          [metal.base, 0.4],
          [metal.base, 0.8],
          metal.dark,
        ]),
      }),
    rect(...box(0), { fill: polished(art, metal) }),
    rect(...box(2), {
      fill: 'none',
      stroke: metal.shine,
      'stroke-opacity': 0.4,
      'stroke-width': 0.9,
    }),
    rect(...box(edge - 1.5), { fill: darker(metal.dark, 0.4) }),
    rect(...box(edge), { fill: art.linear(['#1b1d21', '#060708', '#0c0d0f'], [0, 0, 1, 1]) }),
    art.clip(screen, placed(0, 0, (width - 2 * (edge + border)) / 100, face)),
    rect(...box(edge + 0.6), { fill: 'none', stroke: rim(art), 'stroke-width': 1.4 }),
    glareOn(art, rect(...box(edge)), width / 2 - edge, height / 2 - edge),
  );
};

/** What the case throws on the strap under it. */
export const castShadow = (shape) => halo(shape, { spread: 7, steps: 4, opacity: 0.1 });

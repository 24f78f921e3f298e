import { arc, circle, ellipse, onCircle, path, short } from './svg.mjs';

const channels = (colour) => {
  const hex = colour.length === 4 ? colour.replace(/[^#]/g, '$&$&') : colour;
  return [1, 3, 5].map((start) => parseInt(hex.slice(start, start + 2), 16));
};

/** A colour between two others; 0 is the first, 1 the second. */
export const mix = (first, second, share) => {
  const [from, to] = [channels(first), channels(second)];
  const parts = from.map((value, index) => Math.round(value + (to[index] - value) * share));
  return `#${parts.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
};
export const lighter = (colour, share) => mix(colour, '#ffffff', share);
export const darker = (colour, share) => mix(colour, '#000000', share);

/** The metals and coatings that the makers' cases come in. */
export const metals = {
  black: { dark: '#0b0c0e', base: '#24272c', light: '#5d636c', shine: '#9aa1ab' },
  graphite: { dark: '#22252a', base: '#4a4f57', light: '#8b919b', shine: '#c9ced6' },
  steel: { dark: '#5b6068', base: '#a4a9b1', light: '#dfe2e6', shine: '#ffffff' },
  rose: { dark: '#7d4a38', base: '#c98d74', light: '#f0c6b2', shine: '#fff1ea' },
  gold: { dark: '#7a6135', base: '#c5a669', light: '#ecd9aa', shine: '#fffaea' },
  navy: { dark: '#0b1626', base: '#22395a', light: '#5d7ba5', shine: '#a9c1e0' },
};

/** Polished metal under a window at the upper left. */
export const polished = (art, { dark, base, light, shine }, direction = [0.1, 0, 0.9, 1]) =>
  art.linear(
    [
      [light, 0],
      [shine, 0.14],
      [base, 0.34],
      [dark, 0.55],
      [base, 0.72],
      [light, 0.86],
      [dark, 1],
    ],
    direction,
  );

/**
 * A ring of turned metal: the light runs around it as it does on a brushed disc. No gradient goes
 * around a circle, so each piece of the ring blends from its own colour into the next one's.
 */
export const turnedRing = (art, { dark, base, light }, cx, cy, r, width, { pieces = 16 } = {}) => {
  const colourAt = (degrees) => {
    const angle = (degrees * Math.PI) / 180;
    const gleam = 0.5 + 0.42 * Math.cos(2 * angle + 1.2) + 0.08 * Math.cos(5 * angle);
    return gleam < 0.5 ? mix(dark, base, gleam * 2) : mix(base, light, gleam * 2 - 1);
  };
  const step = 360 / pieces;
  return Array.from({ length: pieces }, (_, index) => {
    const [from, to] = [index * step, (index + 1) * step];
    const ends = [...onCircle(r, from, cx, cy), ...onCircle(r, to, cx, cy)];
    const stroke = art.linearIn(
      [colourAt(from), colourAt(to)],
      ends.map((value) => Math.round(value * 10) / 10),
    );
    return arc(cx, cy, r, from, to + 0.6, { stroke, 'stroke-width': width });
  });
};

/** The soft shadow of something that stands or lies on the ground. */
export const groundShadow = (art, cx, cy, rx, ry, opacity = 0.35, colour = '#10141c') =>
  ellipse(cx, cy, rx, ry, {
    fill: art.radial([
      [colour, 0, opacity],
      [colour, 0.55, opacity * 0.45],
      [colour, 1, 0],
    ]),
  });

/** The soft shadow around any outline: a few wide and nearly clear strokes. */
export const halo = (
  d,
  { spread = 10, steps = 5, opacity = 0.05, colour = '#000', ...more } = {},
) =>
  Array.from({ length: steps }, (_, index) =>
    path(d, {
      fill: 'none',
      stroke: colour,
      'stroke-opacity': opacity,
      'stroke-width': (spread * 2 * (index + 1)) / steps,
      'stroke-linejoin': 'round',
      ...more,
    }),
  );

/** A soft round light or shade. */
export const glow = (art, cx, cy, r, colour, opacity) =>
  circle(cx, cy, r, {
    fill: art.radial([
      [colour, 0, opacity],
      [colour, 1, 0],
    ]),
  });

/** The outline of a rectangle with round corners, for clips, shadows and strokes alike. */
export const roundedPath = (x, y, width, height, r) => {
  const n = (value) => short(value);
  return (
    `M${n(x + r)} ${n(y)}h${n(width - 2 * r)}a${n(r)} ${n(r)} 0 0 1 ${n(r)} ${n(r)}` +
    `v${n(height - 2 * r)}a${n(r)} ${n(r)} 0 0 1 ${n(-r)} ${n(r)}h${n(2 * r - width)}` +
    `a${n(r)} ${n(r)} 0 0 1 ${n(-r)} ${n(-r)}v${n(2 * r - height)}a${n(r)} ${n(r)} 0 0 1 ${n(r)} ${n(-r)}z`
  );
};
export const roundPath = (cx, cy, r) =>
  `M${short(cx - r)} ${short(cy)}a${short(r)} ${short(r)} 0 1 1 ${short(2 * r)} 0a${short(r)} ${short(r)} 0 1 1 ${short(-2 * r)} 0z`;

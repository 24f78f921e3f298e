/** A number as short as a picture needs it. */
export const short = (value, digits = 2) => {
  const text = String(Number(value.toFixed(digits)));
  return text.replace(/^(-?)0\./, '$1.');
};

const attribute = ([name, value]) => {
  if (value === undefined || value === null || value === false) return '';
  return ` ${name}="${typeof value === 'number' ? short(value) : value}"`;
};

/** One element; children are markup already drawn. */
export const el = (name, attributes = {}, ...children) => {
  const inside = children.flat(Infinity).filter(Boolean).join('');
  const start = `<${name}${Object.entries(attributes).map(attribute).join('')}`;
  return inside ? `${start}>${inside}</${name}>` : `${start}/>`;
};

export const group = (attributes, ...children) => el('g', attributes, ...children);
export const at = (x, y, ...children) =>
  el('g', { transform: `translate(${short(x)} ${short(y)})` }, ...children);
export const placed = (x, y, scale, ...children) =>
  el(
    'g',
    { transform: `translate(${short(x)} ${short(y)}) scale(${short(scale, 4)})` },
    ...children,
  );
export const turned = (degrees, ...children) =>
  el('g', { transform: `rotate(${short(degrees)})` }, ...children);

export const circle = (cx, cy, r, attributes) => el('circle', { cx, cy, r, ...attributes });
export const ellipse = (cx, cy, rx, ry, attributes) =>
  el('ellipse', { cx, cy, rx, ry, ...attributes });
export const rect = (x, y, width, height, rx, attributes) =>
  el('rect', { x, y, width, height, rx: rx || undefined, ...attributes });
export const path = (d, attributes) => el('path', { d, ...attributes });
export const line = (x1, y1, x2, y2, attributes) =>
  path(`M${short(x1)} ${short(y1)}L${short(x2)} ${short(y2)}`, { fill: 'none', ...attributes });

/** A point at an angle, 0 degrees at 12 o'clock, clockwise. */
export const onCircle = (r, degrees, cx = 0, cy = 0) => {
  const angle = (degrees * Math.PI) / 180;
  return [cx + r * Math.sin(angle), cy - r * Math.cos(angle)];
};

/** An open arc from one angle to another, clockwise from 12 o'clock. */
export const arc = (cx, cy, r, from, to, attributes) => {
  const [x1, y1] = onCircle(r, from, cx, cy);
  const [x2, y2] = onCircle(r, to, cx, cy);
  const large = to - from > 180 ? 1 : 0;
  const d = `M${short(x1)} ${short(y1)}A${short(r)} ${short(r)} 0 ${large} 1 ${short(x2)} ${short(y2)}`;
  return path(d, { fill: 'none', ...attributes });
};

const letters = 'abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';
const idOf = (index) =>
  index < 52 ? letters[index] : letters[Math.floor(index / 52) - 1] + letters[index % 52];

/**
 * One picture: it holds the gradients and clips that its drawing asks for. Equal ones are kept
 * once, and every id is new within the file.
 */
export class Picture {
  #definitions = new Map();

  constructor(width, height) {
    this.width = width;
    this.height = height;
  }

  #define(markup) {
    const known = this.#definitions.get(markup);
    if (known) return `url(#${known})`;
    const id = idOf(this.#definitions.size);
    this.#definitions.set(markup, id);
    return `url(#${id})`;
  }

  #gradient(name, attributes, stops) {
    const list = stops.map((stop, index) => {
      const [colour, offset = index / (stops.length - 1), opacity] = [stop].flat();
      return el('stop', {
        offset: short(offset, 3),
        'stop-color': colour,
        'stop-opacity': opacity,
      });
    });
    return this.#define(el(name, { id: '*', ...attributes }, list));
  }

  /** Stops are colours, or [colour, offset, opacity]. The direction is a fraction of the shape. */
  linear(stops, [x1, y1, x2, y2] = [0, 0, 0, 1], attributes) {
    return this.#gradient('linearGradient', { x1, y1, x2, y2, ...attributes }, stops);
  }

  across(stops) {
    return this.linear(stops, [0, 0, 1, 0]);
  }

  /** A gradient laid over the drawing's own units, for strokes and for shapes that share light. */
  linearIn(stops, points) {
    return this.linear(stops, points, { gradientUnits: 'userSpaceOnUse' });
  }

  radial(stops, [cx, cy, r] = [0.5, 0.5, 0.5], attributes) {
    return this.#gradient('radialGradient', { cx, cy, r, ...attributes }, stops);
  }

  radialIn(stops, circleOf) {
    return this.radial(stops, circleOf, { gradientUnits: 'userSpaceOnUse' });
  }

  clip(shape, ...children) {
    return group({ 'clip-path': this.#define(el('clipPath', { id: '*' }, shape)) }, ...children);
  }

  file(...children) {
    const definitions = [...this.#definitions].map(([markup, id]) =>
      markup.replace('id="*"', `id="${id}"`),
    );
    const { width, height } = this;
    const page = {
      xmlns: 'http://www.w3.org/2000/svg',
      width,
      height,
      viewBox: `0 0 ${width} ${height}`,
    };
    return `${el('svg', page, definitions.length > 0 && el('defs', {}, definitions), ...children)}\n`;
  }
}

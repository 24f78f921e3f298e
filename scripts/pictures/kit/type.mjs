/*
 * Turns text into SVG paths, so a picture shows its lettering without having the font. `text`
 * picks the face for the weight, maps letters to glyphs, moves the pen by each glyph's width and
 * has `draw` write the outlines in the picture's units. Faces and glyph outlines are read once and
 * kept for the run.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { path, short } from './svg.mjs';

/**
 * ES modules have no `require` of their own; it is needed here to resolve the font files inside
 * their package.
 */
const require = createRequire(import.meta.url);
const faces = {
  light: '300Light/Barlow_300Light',
  regular: '400Regular/Barlow_400Regular',
  medium: '500Medium/Barlow_500Medium',
  semi: '600SemiBold/Barlow_600SemiBold',
  bold: '700Bold/Barlow_700Bold',
};

/** Reads as much of a TrueType file as it takes to draw a line of text as outlines. */
class Face {
  #tables = {};
  #glyphs = new Map();

  /**
   * The table directory starts at byte 12 with 16 bytes per entry: the tag first, the table's
   * offset at +8. The reads below depend on these offsets.
   */
  constructor(file) {
    this.data = readFileSync(file);
    for (let index = 0; index < this.data.readUInt16BE(4); index++) {
      const entry = 12 + 16 * index;
      this.#tables[this.data.toString('latin1', entry, entry + 4)] = this.data.readUInt32BE(
        entry + 8,
      );
    }
    this.em = this.data.readUInt16BE(this.#tables.head + 18);
    this.longOffsets = this.data.readUInt16BE(this.#tables.head + 50) === 1;
    this.widths = this.data.readUInt16BE(this.#tables.hhea + 34);
    this.characters = this.#readCharacters();
  }

  /**
   * Maps character codes to glyph numbers, using only subtables of format 4.
   */
  #readCharacters() {
    const { data } = this;
    const start = this.#tables.cmap;
    const known = new Map();
    for (let index = 0; index < data.readUInt16BE(start + 2); index++) {
      const table = start + data.readUInt32BE(start + 8 + 8 * index);
      if (data.readUInt16BE(table) !== 4) continue;
      // This is twice the number of segments, that is, the byte length of each of the parallel
      // arrays; hence the steps of 2 and the multiples of `size` below.
      const size = data.readUInt16BE(table + 6);
      for (let segment = 0; segment < size; segment += 2) {
        const last = data.readUInt16BE(table + 14 + segment);
        const first = data.readUInt16BE(table + 16 + size + segment);
        const delta = data.readUInt16BE(table + 16 + 2 * size + segment);
        const place = table + 16 + 3 * size + segment;
        const range = data.readUInt16BE(place);
        for (let code = first; code <= last && code < 0xffff; code++) {
          // A non-zero range offset counts from the place where it is itself stored, not from the
          // start of the table.
          const raw = range ? data.readUInt16BE(place + range + 2 * (code - first)) : code;
          // The sum wraps at 65536: code 65 with delta 65500 gives glyph 29. A 0 read from the
          // glyph array means no glyph and takes no delta.
          known.set(code, range && raw === 0 ? 0 : (raw + delta) & 0xffff);
        }
      }
    }
    return known;
  }

  #offset(glyph) {
    const place = this.#tables.loca + glyph * (this.longOffsets ? 4 : 2);
    // Short offsets are stored halved.
    return this.longOffsets ? this.data.readUInt32BE(place) : 2 * this.data.readUInt16BE(place);
  }

  width(glyph) {
    // Glyphs past the last full entry share its width.
    const entry = Math.min(glyph, this.widths - 1);
    return this.data.readUInt16BE(this.#tables.hmtx + 4 * entry);
  }

  /** The closed outlines of a glyph: lists of {x, y, on}. */
  outlines(glyph) {
    if (!this.#glyphs.has(glyph)) this.#glyphs.set(glyph, this.#readOutlines(glyph));
    return this.#glyphs.get(glyph);
  }

  #readOutlines(glyph) {
    // Two equal offsets mean a glyph without outlines, such as a space.
    if (this.#offset(glyph) === this.#offset(glyph + 1)) return [];
    const { data } = this;
    let place = this.#tables.glyf + this.#offset(glyph);
    const count = data.readInt16BE(place);
    place += 10;
    // A negative count marks a glyph put together from others.
    if (count < 0) return this.#readParts(place);

    const ends = Array.from({ length: count }, (_, index) => data.readUInt16BE(place + 2 * index));
    place += 2 * count;
    // Skips the hinting instructions, whose length stands in the first two bytes.
    place += 2 + data.readUInt16BE(place);
    const total = ends[count - 1] + 1;
    const flags = [];
    while (flags.length < total) {
      const flag = data[place++];
      flags.push(flag);
      // Bit 8 says that the next byte tells how many more times this flag applies.
      if (flag & 8) for (let more = data[place++]; more > 0; more--) flags.push(flag);
    }
    // Coordinates are stored as differences. With the `byte` bit set, one byte follows and `same`
    // gives its sign; without it, `same` means no change, and otherwise a signed 16-bit step
    // follows.
    const coordinates = (byte, same) => {
      let value = 0;
      return flags.map((flag) => {
        if (flag & byte) value += flag & same ? data[place++] : -data[place++];
        else if (!(flag & same)) {
          value += data.readInt16BE(place);
          place += 2;
        }
        return value;
      });
    };
    // All x values lie before the y values and both calls advance `place`, so this order must
    // stay.
    const xs = coordinates(2, 16);
    const ys = coordinates(4, 32);
    const points = flags.map((flag, index) => ({ x: xs[index], y: ys[index], on: flag & 1 }));
    // Each end is the index of an outline's last point: ends 3 and 7 give points 0 to 3 and 4 to
    // 7.
    return ends.map((end, index) => points.slice(index ? ends[index - 1] + 1 : 0, end + 1));
  }

  #readParts(start) {
    const { data } = this;
    const outlines = [];
    let place = start;
    let flags;
    do {
      flags = data.readUInt16BE(place);
      const part = data.readUInt16BE(place + 2);
      const words = flags & 1;
      const dx = words ? data.readInt16BE(place + 4) : data.readInt8(place + 4);
      const dy = words ? data.readInt16BE(place + 6) : data.readInt8(place + 5);
      place += words ? 8 : 6;
      // Steps over one, two or four 2-byte scale values to reach the next part.
      if (flags & 8) place += 2;
      else if (flags & 64) place += 4;
      else if (flags & 128) place += 8;
      // New points are made because the part's own outlines stay in the cache.
      for (const outline of this.outlines(part)) {
        outlines.push(outline.map(({ x, y, on }) => ({ x: x + dx, y: y + dy, on })));
      }
    } while (flags & 32);
    return outlines;
  }
}

const loaded = {};
const faceOf = (weight) =>
  (loaded[weight] ??= new Face(require.resolve(`@expo-google-fonts/barlow/${faces[weight]}.ttf`)));

/** Writes an outline with relative steps, which are the shortest. */
const draw = (outline, place, digits) => {
  const between = (a, b) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2, on: 1 });
  // Needs at least one point on the curve: the path starts there, and the same point is added at
  // the end to close the round.
  const first = outline.findIndex((point) => point.on);
  const points = [...outline.slice(first), ...outline.slice(0, first), outline[first]];
  const grain = 10 ** digits;
  // Positions are rounded before the steps are taken between them, so rounding errors do not add
  // up along the outline.
  const round = (point) => {
    const [x, y] = place(point);
    return [Math.round(x * grain) / grain, Math.round(y * grain) / grain];
  };
  let [x, y] = round(points[0]);
  let d = `M${short(x)} ${short(y)}`;
  const pair = (dx, dy) => {
    // A minus sign already parts two numbers: 1.5 and -2 become `1.5-2`.
    const second = short(dy, digits);
    return short(dx, digits) + (second.startsWith('-') ? '' : ' ') + second;
  };
  for (let index = 1; index < points.length; index++) {
    const point = points[index];
    const next = points[index + 1];
    // Between two control points TrueType implies a curve point halfway: (0, 0) and (10, 4) give
    // (5, 2).
    const end = point.on ? point : next.on ? next : between(point, next);
    const [endX, endY] = round(end);
    if (point.on) d += `l${pair(endX - x, endY - y)}`;
    else {
      const [midX, midY] = round(point);
      d += `q${pair(midX - x, midY - y)} ${pair(endX - x, endY - y)}`;
      // The next point has already served as the end of this curve.
      if (next.on) index++;
    }
    [x, y] = [endX, endY];
  }
  return `${d}z`;
};

const glyphsOf = (face, text) =>
  [...text].map((letter) => {
    const glyph = face.characters.get(letter.codePointAt(0));
    // Catches both a letter that is not in the map and one mapped to glyph 0.
    if (!glyph) throw new Error(`The typeface has no "${letter}"`);
    return glyph;
  });

export const textWidth = (text, size, { weight = 'medium', spacing = 0 } = {}) => {
  const face = faceOf(weight);
  const widths = glyphsOf(face, text).map((glyph) => (face.width(glyph) * size) / face.em);
  // Starting at minus one spacing leaves gaps only between letters: three widths of 5 with spacing
  // 1 give 17.
  return widths.reduce((sum, width) => sum + width + spacing, -spacing);
};

/** A line of text as one path; y is the baseline, the anchor is start, middle or end. */
export const text = (
  content,
  x,
  y,
  size,
  { weight = 'medium', anchor = 'middle', spacing = 0, digits = size < 14 ? 2 : 1, ...look } = {},
) => {
  const words = String(content);
  const face = faceOf(weight);
  const scale = size / face.em;
  const total = textWidth(words, size, { weight, spacing });
  let left = x - { start: 0, middle: total / 2, end: total }[anchor];
  const outlines = glyphsOf(face, words).flatMap((glyph) => {
    const from = left;
    left += face.width(glyph) * scale + spacing;
    // Font units grow upwards and SVG's y grows downwards, hence the minus.
    const place = (point) => [from + point.x * scale, y - point.y * scale];
    return face.outlines(glyph).map((outline) => draw(outline, place, digits));
  });
  return path(outlines.join(''), look);
};

/** The same, with the capitals' middle at the given height. */
export const centred = (content, x, y, size, look) => text(content, x, y + size * 0.35, size, look);

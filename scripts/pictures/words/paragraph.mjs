import { el, short } from '../kit/svg.mjs';

const escaped = (line) => line.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** About how wide a letter of the phone's own typeface is, in shares of the size. */
const widthOf = (letter) => {
  if (/[\u0e31\u0e34-\u0e3a\u0e47-\u0e4e]/.test(letter)) return 0;
  if (/[\u0e00-\u0e7f]/.test(letter)) return 0.68;
  if (/[\u2e80-\uffef]/.test(letter)) return 1;
  if (/[mwMW\u0448\u0449\u0436\u044e\u0444\u03c9]/.test(letter)) return 0.86;
  if (/[iljtfrI.,:;!' |]/.test(letter)) return 0.33;
  return /[A-Z\u0410-\u042f\u0391-\u03a9]/.test(letter) ? 0.7 : 0.57;
};
const widthIn = (text, size) => [...text].reduce((sum, letter) => sum + widthOf(letter) * size, 0);

/** Pieces that stay together; a French mark stays with its word. */
const pieces = (text) => (text.includes('|') ? text.split('|') : text.match(/\S+( [?:;!])?\s*/g));

const wrapped = (text, size, width) => {
  const lines = [''];
  for (const piece of pieces(text)) {
    const longer = lines.at(-1) + piece;
    if (lines.at(-1) && widthIn(longer.trimEnd(), size) > width) lines.push(piece);
    else lines[lines.length - 1] = longer;
  }
  return lines.map((line) => line.trim());
};

/** As few lines as possible, and none of them much shorter than the others. */
const balanced = (text, size, width) => {
  let lines = wrapped(text, size, width);
  for (let narrow = width - 8; narrow > 0; narrow -= 8) {
    const next = wrapped(text, size, narrow);
    if (next.length > lines.length) break;
    lines = next;
  }
  return lines;
};

/**
 * Text in any language, written in the phone's own typeface and centred on a height. It becomes
 * smaller when it would take too many lines.
 */
export const paragraph = (
  text,
  x,
  y,
  { width, size = 17, lines = 4, anchor, fill = '#20232c' },
) => {
  const fitting = balanced(text, size, width);
  if (fitting.length > lines && size > 12) {
    return paragraph(text, x, y, { width, size: size - 1, lines, anchor, fill });
  }
  const step = size * 1.32;
  const first = y - ((fitting.length - 1) * step) / 2 + size * 0.35;
  return el(
    'g',
    {
      'font-family': 'Helvetica, Arial, sans-serif',
      'font-size': size,
      'text-anchor': anchor,
      fill,
    },
    fitting.map(
      (line, index) =>
        `<text x="${short(x)}" y="${short(first + index * step)}">${escaped(line)}</text>`,
    ),
  );
};

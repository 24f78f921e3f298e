export const scaleColors = {
  teal: '#1a99a8',
  mint: '#71c0a3',
  /** The glyphs of a page's header. */
  slate: '#909aae',
  text: '#5a606c',
  caption: '#737b8c',
  line: '#dfe3e8',
  page: '#eef0f3',
} as const;

import { faces, fontFamily } from './faces';
import { isSmallWindow } from './scale';

/** Which edges a page keeps clear of the notch and the home bar. */
export interface ForceInset {
  top: 'always' | 'never';
  bottom: 'always' | 'never';
}

const forceInset = {
  top: { top: 'always', bottom: 'never' },
  bottom: { top: 'never', bottom: 'always' },
  std: { top: 'always', bottom: 'always' },
  never: { top: 'never', bottom: 'never' },
} satisfies Record<string, ForceInset>;

/** Colours, faces, insets and type sizes of the app, by name. */
export const themes = {
  color: {
    pageBackgroundColor: '#FFFFFF',
    borderColor: '#20232C',
    lightTextColor: '#FFFFFF',
    gray: '#A5A5A5',
    red: '#D42625',
    blueToothColor: '#00B4C0',
    normalTextColor: '#000000',
    yellow: '#ffcf00',
    black: '#000000',
    green: '#43d551',
    white: '#FFFFFF',
    orange: '#ff8542',
    blue: '#0e8edf',
  },
  chartColor: {
    red: '#e51212',
    yellow: '#fdbf06',
    blue: '#048aef',
    green: '#01a846',
    orange: '#ff8542',
    mintGreen: '#01b497',
    pink: '#fd7f2c',
  },
  /** For widgets that take a family's name. A style takes a `face`, which suits every language. */
  fontFamily,
  face: faces,
  layout: {},
  forceInset,
  /** Before scaling. */
  fontSize: {
    verySmall: isSmallWindow ? 14 : 12,
    small: isSmallWindow ? 16 : 14,
    middle: isSmallWindow ? 18 : 16,
    large: 20,
    veryLarge: 28,
  },
} as const;

/** The colours of the app, by name. */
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
} as const;

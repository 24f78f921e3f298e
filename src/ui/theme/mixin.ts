import type { TextStyle } from 'react-native';
import { leading, type FaceName } from './faces';
import { scale } from './scale';
import { themes } from './themes';

const zoom = (value: number) => value * scale;

const font =
  (face: FaceName) =>
  (size: number, color: string = themes.color.normalTextColor, letterSpacing = 0) =>
    ({
      fontSize: zoom(size),
      lineHeight: zoom(size) * leading,
      letterSpacing,
      ...themes.face[face],
      color,
    }) satisfies TextStyle;

/** Style helpers: lengths and type on the design scale, and the one-to-four-value shorthands. */
export const mixin = {
  margin: (top: number, right = top, bottom = top, left = right) => ({
    marginTop: top,
    marginRight: right,
    marginBottom: bottom,
    marginLeft: left,
  }),
  padding: (top: number, right = top, bottom = top, left = right) => ({
    paddingTop: top,
    paddingRight: right,
    paddingBottom: bottom,
    paddingLeft: left,
  }),
  fontSize: zoom,
  zoom,
  /** The height of a tight line, or more where the language's marks need it. */
  line: (size: number, height: number) => zoom(Math.max(height, size * leading)),
  blackFont: font('Black'),
  boldFont: font('Bold'),
  lightFont: font('Light'),
  mediumFont: font('Medium'),
  regularFont: font('Regular'),
  // In a browser no list draws further rows while an "interaction" runs, and a sign may turn for long.
  animate: (duration = 300) => ({ duration, useNativeDriver: false, isInteraction: false }),
};

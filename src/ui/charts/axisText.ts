import { themes } from '../theme/themes';

/** Axis labels are set in the light face; its letters are about this wide, in parts of the type size. */
const letter = 0.55;

export const labelWidth = (labels: readonly string[], fontSize: number) =>
  Math.max(0, ...labels.map((label) => label.length)) * letter * fontSize;

export const axisText = {
  fill: themes.color.normalTextColor,
  ...themes.face.Light,
};

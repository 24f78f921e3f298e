import { Text, type TextProps } from 'react-native';
import { themes } from '../theme/themes';

/** Texts in one of the theme's faces, whatever face their style names. */
const face = (fontFamily: string) => {
  const FaceText = ({ style, ...rest }: TextProps) => (
    <Text {...rest} style={[style, { fontFamily }]} />
  );
  return FaceText;
};

export const BlackText = face(themes.fontFamily.Black);
export const BoldText = face(themes.fontFamily.Bold);
export const LightText = face(themes.fontFamily.Light);
export const MediumText = face(themes.fontFamily.Medium);
export const RegularText = face(themes.fontFamily.Regular);

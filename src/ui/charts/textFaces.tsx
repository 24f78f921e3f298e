import { Text, type TextProps, type TextStyle } from 'react-native';
import { themes } from '../theme/themes';

/** Texts in one of the theme's faces, whatever face their style names. */
const face = (own: TextStyle) => {
  const FaceText = ({ style, ...rest }: TextProps) => <Text {...rest} style={[style, own]} />;
  return FaceText;
};

export const BlackText = face(themes.face.Black);
export const BoldText = face(themes.face.Bold);
export const LightText = face(themes.face.Light);
export const MediumText = face(themes.face.Medium);
export const RegularText = face(themes.face.Regular);

import { Text, type TextProps } from 'react-native';

/** Centred lines of like length: no single word is left for the last one. */
export const CentredText = ({ style, ...rest }: TextProps) => (
  <Text textBreakStrategy="balanced" {...rest} style={[centred, style]} />
);

// Phones know the break strategy, browsers the style.
const centred = { textAlign: 'center', textWrap: 'balance' } as object;

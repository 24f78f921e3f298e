/*
 * Sets one bold line at the size that fittingSize gives for its text, the wished size and the
 * unscaled width.
 */
import { Text } from 'react-native';
import { fittingSize } from '../theme/fittingSize';
import { mixin } from '../theme/mixin';

interface SlideTextProps {
  children: string;
  size: number;
  color: string;
  /** Unscaled room for the line. */
  width?: number;
}

export const SlideText = ({ children, size, color, width = 50 }: SlideTextProps) => (
  <Text numberOfLines={1} style={mixin.boldFont(fittingSize(children, size, width), color)}>
    {children}
  </Text>
);

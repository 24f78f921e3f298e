/*
 * The browser draws the SVG with its texts, fitted whole into the frame.
 */
import { Image, type ImageProps } from 'expo-image';

export const WordedPicture = (props: Pick<ImageProps, 'source' | 'style' | 'alt'>) => (
  <Image {...props} contentFit="contain" />
);

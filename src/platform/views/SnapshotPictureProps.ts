import type { ImageProps } from 'expo-image';

/** A text is a photo's address. */
export interface SnapshotPictureProps extends Pick<ImageProps, 'source' | 'style'> {
  onLoad?: () => void;
  onError?: () => void;
}

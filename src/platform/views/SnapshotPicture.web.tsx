/*
 * Loads pictures at once, even off screen, where a lazy one would wait.
 */
import { Image } from 'expo-image';
import type { SnapshotPictureProps } from './SnapshotPictureProps';

export const SnapshotPicture = (props: SnapshotPictureProps) => (
  <Image {...props} loading="eager" />
);

import { Image } from 'expo-image';
import { Image as PlainImage } from 'react-native';
import { hostOS } from '../host';
import type { SnapshotPictureProps } from './SnapshotPictureProps';

/**
 * A picture of which a snapshot is taken with the view around it. From Android 9 on `Image` leaves photos to the graphics
 * card, where no snapshot can have them; the app's own pictures are drawings, which it can.
 */
export const SnapshotPicture = ({ source, onLoad, onError, ...rest }: SnapshotPictureProps) =>
  hostOS() === 'android' && typeof source === 'string' ? (
    <PlainImage
      {...rest}
      source={{ uri: source }}
      // A snapshot wouldn't wait until it has faded in.
      fadeDuration={0}
      onLoad={() => onLoad?.()}
      onError={() => onError?.()}
    />
  ) : (
    <Image source={source} onLoad={onLoad} onError={onError} {...rest} />
  );

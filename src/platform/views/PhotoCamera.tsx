import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { PhotoCameraProps } from './PhotoCameraProps';

/** The picture of one of the phone's cameras, of which photos are taken. */
export function PhotoCamera({ ref, facing, onReady }: PhotoCameraProps) {
  const view = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    take: async () => {
      const photo = await view.current?.takePictureAsync({ quality: 0.5, base64: true });
      if (!photo) throw new Error('The camera is closed');
      return { uri: photo.uri, width: photo.width, height: photo.height };
    },
  }));
  return (
    <CameraView
      ref={view}
      facing={facing}
      flash="off"
      mute
      onCameraReady={onReady}
      style={StyleSheet.absoluteFill}
    />
  );
}

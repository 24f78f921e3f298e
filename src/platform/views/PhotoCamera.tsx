import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { AppState, StyleSheet } from 'react-native';
import type { PhotoCameraProps } from './PhotoCameraProps';

/** The picture of one of the phone's cameras, of which photos are taken. */
export function PhotoCamera({ ref, facing, onReady }: PhotoCameraProps) {
  const view = useRef<CameraView>(null);
  useImperativeHandle(ref, () => ({
    take: async () => {
      // A watch can press the shutter of a locked phone, whose camera rests: iOS would end the app.
      if (AppState.currentState === 'background') throw new Error('The app is not in front');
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

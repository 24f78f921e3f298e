import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { QrCameraProps } from './QrCameraProps';

/** The picture of the phone's camera, which tells what codes it sees. */
export const QrCamera = ({ onRead }: QrCameraProps) => (
  <CameraView
    facing="back"
    mute
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={({ data }) => onRead(data)}
    style={StyleSheet.absoluteFill}
  />
);

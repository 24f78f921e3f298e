import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

/** The picture of the phone's camera, which tells what codes it sees. */
export const QrCamera = ({ onRead }: { onRead: (text: string) => void }) => (
  <CameraView
    facing="back"
    mute
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={({ data }) => onRead(data)}
    style={StyleSheet.absoluteFill}
  />
);

export interface QrCameraProps {
  /** Whose code the person is asked for. A real camera reads any. */
  product: string;
  onRead: (text: string) => void;
}

import { permission } from '../permission';
import type { View } from '../screen/View';
import type { StandIn } from '../StandIn';

export const standIn: StandIn = (handset) => {
  const { get, request } = permission(handset, 'camera');
  let looking: View | undefined;
  const look = (view?: View) => {
    looking = view;
    void handset.call('Camera', 'look', Boolean(view));
  };
  handset.listen<string>('Camera', 'code', (data) => {
    if (looking) handset.screen.send(looking, 'topBarcodeScanned', { type: 'qr', data });
  });
  return {
    expo: {
      ExpoCamera: { getCameraPermissionsAsync: get, requestCameraPermissionsAsync: request },
    },
    expoViews: { ExpoCamera: { props: ['facing'], events: ['onBarcodeScanned'] } },
    views: { ExpoCamera: { changed: look, removed: () => look() } },
  };
};

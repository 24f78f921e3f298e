/*
 * Ties the life of a camera view to the simulated phone's camera. A view that appears or changes
 * becomes the one looking, and codes from the phone go to it until a view is removed. Opening the
 * camera is a separate step whose outcome returns as a ready or an error event. Pictures end up as
 * files on the phone's disk.
 */
import type { TakenPhoto } from '@/platform/views/PhotoCameraProps';
import { permission } from '../permission';
import type { Props, View } from '../screen/View';
import type { StandIn } from '../StandIn';
import { JPEG } from './pictures';

export const standIn: StandIn = (handset) => {
  const { get, request } = permission(handset, 'camera');
  // Codes that arrive while this is undefined are dropped.
  let looking: View | undefined;
  const look = (view?: View) => {
    looking = view;
    void handset.call('Camera', 'look', Boolean(view));
  };
  handset.listen<string>('Camera', 'code', (data) => {
    if (looking) handset.screen.send(looking, 'topBarcodeScanned', { type: 'qr', data });
  });

  const changed = (view: View, before?: Props) => {
    // Runs on each change, because a change of the screen makes a new view object and the one held
    // would be outdated.
    look(view);
    // The camera opens on first appearance and when `facing` differs; other props don't reopen it.
    if (before && before.facing === view.props.facing) return;
    handset.call('PhotoCamera', 'open', view.props.facing ?? 'back').then(
      () => handset.screen.send(view, 'topCameraReady'),
      ({ message }: Error) => handset.screen.send(view, 'topMountError', { message }),
    );
  };
  const removed = () => {
    look();
    void handset.call('PhotoCamera', 'close');
  };
  const takePicture = handset.late(async () => {
    const { width, height } = await handset.call<TakenPhoto>('PhotoCamera', 'take');
    // A fresh UUID gives each picture its own path, so none overwrites another.
    const path = `/cache/Camera/${crypto.randomUUID()}.jpg`;
    handset.phone.disk.files.set(path, JPEG);
    return { uri: `file://${path}`, width, height, format: 'jpg' };
  });

  return {
    expo: {
      ExpoCamera: {
        getCameraPermissionsAsync: get,
        requestCameraPermissionsAsync: request,
        ViewPrototypes: { ExpoCamera: { takePicture } },
      },
    },
    expoViews: {
      ExpoCamera: {
        props: ['facing'],
        events: ['onBarcodeScanned', 'onCameraReady', 'onMountError'],
      },
    },
    views: { ExpoCamera: { changed, removed } },
  };
};

import { permission } from '../permission';
import { SharedObject, type StandIn } from '../StandIn';

/** A picture of one pixel. */
const PNG =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8DwHwAFBQIAX8jx0gAAAABJRU5ErkJggg==';

/** Pictures of views, and the library that pictures are saved to. Nothing is drawn here, so every view looks alike. */
export const standIn: StandIn = (handset) => {
  const { disk, permissions } = handset.phone;

  const captureRef = handset.late((tag: number, { result }: { result: string }) => {
    const view = handset.screen.views.get(tag);
    const isDissolved = handset.os === 'android' && view?.props.collapsable !== false;
    if (!view?.width || !view.height || isDissolved)
      throw handset.failure('E_UNABLE_TO_SNAPSHOT', 'Failed to capture view snapshot');
    if (result !== 'tmpfile') return result === 'base64' ? PNG : `data:image/png;base64,${PNG}`;
    const path = `/cache/ReactNative/${crypto.randomUUID()}.png`;
    disk.files.set(path, Buffer.from(PNG, 'base64'));
    return handset.os === 'ios' ? path : `file://${path}`;
  });

  class Asset extends SharedObject {
    static create = handset.late((uri: string) => {
      // iOS only looks whether it may.
      if (handset.os === 'ios' && !permissions.isGranted('photoLibrary'))
        throw handset.failure('ERR_FAILED_TO_GRANT_PERMISSIONS', 'Photos may not be added');
      if (!uri.startsWith('file://')) throw handset.failure('ERR_UNEXPECTED', `${uri} is no file`);
      return handset.call('PhotoLibrary', 'save', decodeURI(uri.replace('file://', '')));
    });
  }

  return {
    modules: { RNViewShot: { captureRef } },
    expo: {
      ExpoMediaLibraryNext: {
        Asset,
        Album: SharedObject,
        Query: SharedObject,
        requestPermissionsAsync: permission(handset, 'photoLibrary').request,
      },
    },
  };
};

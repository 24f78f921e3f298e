import { toBase64, toPng } from '../../bitmaps/formats';
import { permission } from '../permission';
import type { View } from '../screen/View';
import { SharedObject, type StandIn } from '../StandIn';

interface Capture {
  result: string;
  width?: number;
  height?: number;
}

const DENSITY = 3;

/** A blank picture of the size that was asked for, which iOS takes in points; else of one pixel. */
function blank({ width, height }: Capture, os: string): string {
  const side = (asked?: number) => (asked ? Math.round(asked * (os === 'ios' ? DENSITY : 1)) : 1);
  const pixels = new Uint8Array(4 * side(width) * side(height)).fill(255);
  return toBase64(toPng({ width: side(width), height: side(height), pixels }));
}

/** Android leaves photos that `Image` shows to the graphics card, and a snapshot that meets one fails. */
const hasPhoto = ({ node, props, children }: View): boolean =>
  (node.name.includes('ExpoImage') &&
    [props.source].flat().some((source) => /^\w+:/.test({ uri: '', ...(source as object) }.uri))) ||
  children.some(hasPhoto);

/** Pictures of views, and the library that pictures are saved to. Nothing is drawn here, so every view looks alike. */
export const standIn: StandIn = (handset) => {
  const { disk, permissions } = handset.phone;

  const captureRef = handset.late((tag: number, capture: Capture) => {
    const { result } = capture;
    const png = blank(capture, handset.os);
    const view = handset.screen.views.get(tag);
    const isDissolved = handset.os === 'android' && view?.props.collapsable !== false;
    if (!view?.width || !view.height || isDissolved || (handset.os === 'android' && hasPhoto(view)))
      throw handset.failure('E_UNABLE_TO_SNAPSHOT', 'Failed to capture view snapshot');
    if (result !== 'tmpfile') return result === 'base64' ? png : `data:image/png;base64,${png}`;
    const path = `/cache/ReactNative/${crypto.randomUUID()}.png`;
    disk.files.set(path, Buffer.from(png, 'base64'));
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

/*
 * Receives, removes and lists watch faces through the watch's faces. Removal hands keepOnly the
 * faces that stay.
 */
import { md5 } from 'js-md5';
import { protocolOf } from '../Protocol';

export const protocol = protocolOf('CustomWatchFaceProtocolModule', {
  setCustomWatchFace: ({ faces }, bmpPath, widgets) =>
    faces.receive(faces.read(bmpPath, 'bmp'), widgets),
  // The thumbnail is read first, so if that throws, no face is received.
  addCustomWatchFace: ({ faces }, pngPath, thumbnailPath, widgets, id) => {
    faces.read(thumbnailPath, 'png');
    return faces.receive(faces.read(pngPath, 'png'), widgets, id);
  },
  // Finds the face by content: its id has to be the md5 of the file at path. Faces with a number
  // as id never match.
  deleteCustomWatchFace: ({ faces }, path) => {
    const digest = md5(faces.read(path, 'bmp'));
    faces.keepOnly(faces.all.filter(({ id }) => id !== digest));
  },
  // Counts from 0. Without the check, toSpliced would take -1 as the last face.
  deleteCustomWatchFaceByIndex: ({ faces }, position) => {
    if (!(position in faces.all)) throw new Error(`The watch has no face ${position}`);
    faces.keepOnly(faces.all.toSpliced(position, 1));
  },
  deleteAllCustomWatchFace: ({ faces }) => faces.keepOnly([]),
  // Leaves out faces whose id is not a number.
  getCurrentList: ({ faces }) =>
    faces.all.map(({ id }) => id).filter((id) => typeof id === 'number'),
  getFrameSize: () => ({ width: 390, height: 390 }),
  getSupportedWidget: () => [],
});

import { protocolOf } from '../Protocol';

/** The watch makes room for a fifth face by dropping the oldest. */
const ROOM_FOR_FACES = 4;

export const protocol = protocolOf('CustomWatchFaceProtocolModule', {
  setCustomWatchFace: ({ memory }, bmpPath) => {
    memory.ownFaces = [...memory.ownFaces, bmpPath].slice(-ROOM_FOR_FACES);
  },
  addCustomWatchFace: ({ memory }, _pngPath, _thumbnailPath, _widgets, id) => {
    memory.ownFaces = [...memory.ownFaces, id].slice(-ROOM_FOR_FACES);
  },
  deleteCustomWatchFace: ({ memory }, path) => {
    memory.ownFaces = memory.ownFaces.filter((face) => face !== path);
  },
  deleteCustomWatchFaceByIndex: ({ memory }, position) => {
    if (!(position in memory.ownFaces)) throw new Error(`The watch has no face ${position}`);
    memory.ownFaces = memory.ownFaces.toSpliced(position, 1);
  },
  deleteAllCustomWatchFace: ({ memory }) => {
    memory.ownFaces = [];
  },
  getCurrentList: ({ memory }) => memory.ownFaces.filter((face) => typeof face === 'number'),
  getFrameSize: () => ({ width: 390, height: 390 }),
  getSupportedWidget: () => [],
});

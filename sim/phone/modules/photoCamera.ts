/*
 * Plays a front and a back camera that answer with a fixed picture for each, after a wait for
 * opening and another for taking. A camera has to be opened before a photo is taken, and a second
 * take is turned down while one is running.
 */
import type { Facing, TakenPhoto } from '@/platform/views/PhotoCameraProps';
import { cameraViews, viewSize } from '../cameraViews';
import type { Phone, PhoneModule } from '../Phone';

const OPENS_MS = 300;
const TAKES_MS = 200;

function create(phone: Phone) {
  let open: Facing | undefined;
  let isTaking = false;
  let failsNext = false;
  return {
    /** Answers what the camera sees, once it does. */
    open: async (facing: Facing): Promise<string> => {
      if (!phone.permissions.isGranted('camera')) throw new Error('The app may not use the camera');
      // Set before the wait and not after it, so a close that comes meanwhile isn't undone.
      open = facing;
      await phone.devices.later(OPENS_MS);
      return cameraViews[facing];
    },
    close: () => {
      open = undefined;
    },
    take: async (): Promise<TakenPhoto> => {
      // Remembered here, so closing or switching the camera during the wait doesn't change the
      // photo.
      const facing = open;
      if (!facing || isTaking) throw new Error('Camera is not ready yet');
      isTaking = true;
      await phone.devices.later(TAKES_MS);
      // Read after the wait, so a failure armed while the photo is being taken still counts. Both
      // flags are cleared before the throw, which lets the next take go ahead.
      const hasFailed = failsNext;
      isTaking = failsNext = false;
      phone.changed();
      if (hasFailed) throw new Error('Failed to capture image');
      return { uri: cameraViews[facing], ...viewSize };
    },
    failsNext: () => failsNext,
    failNext: (fails: boolean) => {
      failsNext = fails;
      phone.changed();
    },
  };
}

export type PhotoCamera = ReturnType<typeof create>;

/** The cameras at the back and at the front, while the app takes photos with them. */
export const module: PhoneModule = { name: 'PhotoCamera', create };

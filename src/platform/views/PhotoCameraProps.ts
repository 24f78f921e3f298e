import type { Ref } from 'react';

export type Facing = 'back' | 'front';

export interface TakenPhoto {
  uri: string;
  width: number;
  height: number;
}

export interface PhotoCameraHandle {
  /** Upright, whichever way the phone is held. Fails until the camera is ready, during another, and in the background. */
  take: () => Promise<TakenPhoto>;
}

export interface PhotoCameraProps {
  ref: Ref<PhotoCameraHandle>;
  facing: Facing;
  onReady: () => void;
}

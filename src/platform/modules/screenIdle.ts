import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

const TAG = 'ScreenIdleModule';

/** While it is on, the screen doesn't go dark by itself. */
export const setIdleEnable = (on: boolean): Promise<void> =>
  on ? activateKeepAwakeAsync(TAG) : deactivateKeepAwake(TAG);

import { canActive } from '../../canActive';
import { addBleListeners, BLE_LISTENER, removeBleListener } from '../../listeners';
import { TakePhotoEvent, TakePhotoProtocol } from './TakePhotoProtocol';

/** Each press of the watch's shutter takes a picture; the watch hears of it when that went well. */
export const registerTakePhoto = canActive((shutter?: () => Promise<unknown>): void => {
  const presses = TakePhotoEvent.addListener(async () => {
    await shutter?.();
    await TakePhotoProtocol.responseTakePhoto(true);
  });
  addBleListeners(BLE_LISTENER.TAKE_PHOTO, presses);
}, 'ITakePhotoProtocol');

export const removeTakePhotoListener = () => removeBleListener(BLE_LISTENER.TAKE_PHOTO);

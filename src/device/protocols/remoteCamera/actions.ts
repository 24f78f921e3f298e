import { BLE_LISTENER, removeBleListener } from '../../listeners';
import { notBuilt } from '../../notBuilt';

export const registerTakePhoto =
  notBuilt<(shutter?: () => Promise<unknown>) => Promise<void>>('registerTakePhoto');

export const removeTakePhotoListener = () => removeBleListener(BLE_LISTENER.TAKE_PHOTO);

import { DeviceEventEmitter } from 'react-native';
import type { CurrentDevice } from '@/app/store/types/WearableDevice';

const EVENT = 'onOryneOtaClicked';

/** The owner of earbuds agreed to their update; the earbuds' pages carry it out. */
export const oryneOtaClicked = {
  emit: (device: CurrentDevice): void => void DeviceEventEmitter.emit(EVENT, device),

  listen(listener: (device: CurrentDevice) => void): () => void {
    const subscription = DeviceEventEmitter.addListener(EVENT, listener);
    return () => subscription.remove();
  },
};

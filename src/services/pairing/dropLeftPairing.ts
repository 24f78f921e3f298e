import type { StoreOperation } from '@/app/store/types/RootState';
import { dropUnfinished } from './dropUnfinished';

/** The app may have been closed in the middle of a pairing: it then stands with a device that nobody paired. */
export const dropLeftPairing = (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
  const { device, deviceStorage } = getState().local;
  if (!device.name || deviceStorage.some(({ name }) => name === device.name)) return;
  await dispatch(dropUnfinished('The app was closed during a pairing'));
};

import { resetAction } from '@/app/navigation/navigationActions';
import type { StoreOperation } from '@/app/store/types/RootState';

// Stands in until the device layer loads an account's devices: without them, a sign-in leads to the device step.

export const getDeviceTypeList = (): StoreOperation<Promise<void>> => async () => {};

export const storageServerDeviceAction =
  (isForEarbuds: boolean): StoreOperation<Promise<void>> =>
  async (dispatch) => {
    dispatch(resetAction(isForEarbuds ? 'SelectEarPhone' : 'SelectDevice'));
  };

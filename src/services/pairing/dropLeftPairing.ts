import type { StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { dropUnfinished } from './dropUnfinished';
import { settleRegistrations } from './settleRegistrations';

/** The app may have been closed in the middle of a pairing: it then stands with a device that nobody paired. */
export const dropLeftPairing = (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
  const { device, deviceStorage } = getState().local;
  const isLeft = device.name && !deviceStorage.some(({ name }) => name === device.name);
  if (isLeft) await dispatch(dropUnfinished('The app was closed during a pairing'));
  else dispatch(settleRegistrations()).catch(noop);
};

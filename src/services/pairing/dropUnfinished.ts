import type { StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { completeAccount } from '../account/completeAccount';

/** Ends a pairing that got as far as a link: the phone forgets the device, and the service what this pairing told it. */
export const dropUnfinished =
  (reason: string): StoreOperation<Promise<void>> =>
  async (dispatch) => {
    await ble.unPair(reason).catch(noop);
    dispatch(completeAccount()).catch(noop);
  };

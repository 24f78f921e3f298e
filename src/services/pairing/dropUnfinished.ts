import type { StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { noteOutcome, settleRegistrations } from './settleRegistrations';

/** Ends a pairing that got as far as a link: neither the phone nor the service knows the device afterwards. */
export const dropUnfinished =
  (reason: string): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    const { account, local } = getState();
    const { name } = local.device;
    const wasPaired = local.deviceStorage.some((paired) => paired.name === name);
    await Promise.all([
      ble.unPair(reason).catch(noop),
      name && !wasPaired && noteOutcome(account.account_id, name, 'dropped').catch(noop),
    ]);
    dispatch(settleRegistrations()).catch(noop);
  };

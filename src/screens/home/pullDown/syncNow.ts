import { within } from '@/app/net/within';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { refreshHomeUI } from '@/sync/home/refreshHomeUI';
import { TypesReloadHelper } from '@/sync/home/TypesReloadHelper';

/** A watch that has stopped answering keeps nobody from trying again. */
const LONGEST = 60_000;

/** Reads the watch because its wearer asked for it; without one, what the service knows. */
export const syncNow = (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
  const isThere = ble.isConnected();
  TypesReloadHelper.toBegin();
  dispatch(AppActions.manualSync(true));
  const sync = ble.refreshHome({ deviceType: getState().local.device.type });
  await within(LONGEST, isThere ? sync : refreshHomeUI(), undefined);
  TypesReloadHelper.toStop();
};

import { serviceAway } from '@/app/net/serviceAway';
import { within } from '@/app/net/within';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { isUpdatelStepAllTime } from '@/device/products';
import { TypesReloadHelper } from '@/sync/home/TypesReloadHelper';
import { syncWithService } from '@/sync/refresh/RefreshUIActions';

/** A watch that has stopped answering keeps nobody from trying again. */
const LONGEST = 60_000;
/** Enough for a watch that tells its totals all day, and for one that isn't there yet. */
const BRIEFLY = 2000;

/** Reads the watch because its wearer asked for it; without one, what the service knows. */
export const syncNow = (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
  const { type, reconnect } = getState().local.device;
  const patience = !type || reconnect || isUpdatelStepAllTime(type) ? BRIEFLY : LONGEST;
  const isThere = ble.isConnected();
  // A sync with nothing to ask would leave an old failure standing.
  serviceAway.set(false);
  TypesReloadHelper.toBegin();
  dispatch(AppActions.manualSync(true));
  const sync = ble.refreshHome({ deviceType: type });
  await within(patience, isThere ? sync : syncWithService(), undefined);
  TypesReloadHelper.toStop();
};

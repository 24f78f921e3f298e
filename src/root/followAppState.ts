import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { hostOS } from '@/platform/host';
import type { AppStateName } from '@/platform/phonePort';
import { reachForLast } from '@/services/pairing/reachForLast';
import { compareDate } from '@/sync/compareDate';

/** What the app does when it comes to the front or leaves it. Its start, which may still ask for something, goes first. */
export const followAppState =
  (state: AppStateName, started = Promise.resolve()): StoreOperation =>
  (dispatch, getState) => {
    dispatch(AppActions.appState(state));
    if (state !== 'active') {
      ble.removeRealStepsMonitor();
      return;
    }
    if (getState().account.status === 'Unauthorized') return;
    dispatch(compareDate());
    // An iPhone tells when the app may use Bluetooth, and what keeps the link hears it.
    if (hostOS() === 'android') started.then(() => dispatch(reachForLast())).catch(() => {});
    const showsHome = NavigationHelper.isHome() && getState().cache.cacheTab === 'Home';
    if (ble.isConnected() && showsHome) void ble.refreshHome();
    void ble.realStepsMonitor();
    dispatch(AppActions.showFotaUpdateTip(true));
  };

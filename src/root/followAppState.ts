import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import type { AppStateName } from '@/platform/phonePort';
import { compareDate } from '@/sync/compareDate';

/** What the app does when it comes to the front or leaves it. */
export const followAppState =
  (state: AppStateName): StoreOperation =>
  (dispatch, getState) => {
    dispatch(AppActions.appState(state));
    if (state !== 'active') {
      ble.removeRealStepsMonitor();
      return;
    }
    if (getState().account.status === 'Unauthorized') return;
    dispatch(compareDate());
    const showsHome = NavigationHelper.isHome() && getState().cache.cacheTab === 'Home';
    if (ble.isConnected() && showsHome) void ble.refreshHome();
    void ble.realStepsMonitor();
    dispatch(AppActions.showFotaUpdateTip(true));
  };

import { EARBUDS, WATCH } from '@/app/config/categories';
import { resetAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import type { StoreOperation } from '@/app/store/types/RootState';

/** Opens the earbuds' home, now and at the next starts. */
export const switchPageToEarbuds = (): StoreOperation => (dispatch) => {
  void AppConfig.SwitchToEarbuds();
  dispatch(AppActions.deviceCategory(EARBUDS));
  dispatch(resetAction('OryneOTAMain'));
};

/** Opens the watches' home, now and at the next starts. */
export const swtichPageToWatch = (): StoreOperation => (dispatch) => {
  void AppConfig.SwitchToWatch();
  dispatch(AppActions.deviceCategory(WATCH));
  dispatch(resetAction('Main'));
};

import { EARBUDS, WATCH } from '@/app/config/categories';
import { resetAction } from '@/app/navigation/navigationActions';
import { AppConfig } from '@/app/store/AppConfig';
import type { StoreOperation } from '@/app/store/types/RootState';
import { selectDeviceCategory } from '@/device/pairing/selectDeviceCategory';

/** Opens the earbuds' home, now and at the next starts. */
export const switchPageToEarbuds = (): StoreOperation => (dispatch) => {
  void AppConfig.SwitchToEarbuds();
  dispatch(selectDeviceCategory(EARBUDS));
  dispatch(resetAction('OryneOTAMain'));
};

/** Opens the watches' home, now and at the next starts. */
export const swtichPageToWatch = (): StoreOperation => (dispatch) => {
  void AppConfig.SwitchToWatch();
  dispatch(selectDeviceCategory(WATCH));
  dispatch(resetAction('Main'));
};

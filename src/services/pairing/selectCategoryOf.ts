import { EARBUDS, WATCH } from '@/app/config/categories';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import type { StoreOperation } from '@/app/store/types/RootState';
import { isOryne } from '@/device/products';

/** The app is about the device's kind from now on, also when it next starts. */
export const selectCategoryOf =
  (type: string): StoreOperation =>
  (dispatch) => {
    const areEarbuds = isOryne(type);
    void (areEarbuds ? AppConfig.SwitchToEarbuds() : AppConfig.SwitchToWatch());
    dispatch(AppActions.deviceCategory(areEarbuds ? EARBUDS : WATCH));
  };

import { EARBUDS, WATCH } from '@/app/config/categories';
import { AppConfig } from '@/app/store/AppConfig';
import type { StoreOperation } from '@/app/store/types/RootState';
import { selectDeviceCategory } from '@/device/pairing/selectDeviceCategory';
import { isOryne } from '@/device/products';

/** The app is about the device's kind from now on, also when it next starts. */
export const selectCategoryOf =
  (type: string): StoreOperation =>
  (dispatch) => {
    const areEarbuds = isOryne(type);
    void (areEarbuds ? AppConfig.SwitchToEarbuds() : AppConfig.SwitchToWatch());
    dispatch(selectDeviceCategory(areEarbuds ? EARBUDS : WATCH));
  };

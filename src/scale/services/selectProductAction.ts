import type { IotProduct } from '@/app/config/categories';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';

/** Chooses which connected product the app shows. */
export const selectProductAction =
  (product: IotProduct): StoreOperation =>
  (dispatch) => {
    dispatch(AppActions.selectIotProduct(product));
  };

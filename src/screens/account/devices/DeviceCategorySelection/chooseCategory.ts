import { EARBUDS, IOT_DEVICES, WATCH, type DeviceCategory } from '@/app/config/categories';
import { navigateAction } from '@/app/navigation/navigationActions';
import { smartWatchPermissions } from '@/app/permissions/permissions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { selectDeviceCategory, switchCategory } from '@/services/pairing/selectCategory';

export interface CategoryPageParams {
  /** On the way to a sign-in. */
  isLogin?: boolean;
  /** The sign-in service with which the sign-up began, where that matters: Apple has told the name. */
  signUpCategory?: string;
}

/** Goes on from the choice of what the app is about. */
export const chooseCategory =
  (
    category: DeviceCategory,
    { isLogin, signUpCategory }: CategoryPageParams,
  ): StoreOperation<Promise<void>> =>
  async (dispatch) => {
    if (isLogin) {
      dispatch(selectDeviceCategory(category));
      if (category === IOT_DEVICES)
        dispatch(navigateAction('ChooseDeviceCategory', { params: { isLogin } }));
      else dispatch(navigateAction('Login'));
      return;
    }
    dispatch(switchCategory(category));
    if (category === EARBUDS) {
      dispatch(navigateAction(signUpCategory === 'apple' ? 'Avatar' : 'Name'));
      return;
    }
    if (category === WATCH) await smartWatchPermissions();
    dispatch(navigateAction('Country', { params: { signUpCategory } }));
  };

import { EARBUDS, IOT_DEVICES, WATCH, type DeviceCategory } from '@/app/config/categories';
import { smartWatchPermissions } from '@/app/permissions/permissions';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { GoOn } from '@/screens/shared/useGoOn';
import { selectDeviceCategory, switchCategory } from '@/services/pairing/selectCategory';

export interface CategoryPageParams {
  /** On the way to a sign-in. */
  isLogin: boolean;
  /** The sign-in service with which the sign-up began, where that matters: Apple has told the name. */
  signUpCategory: string;
}

/** Goes on from the choice of what the app is about. */
export const chooseCategory =
  (
    category: DeviceCategory,
    { isLogin, signUpCategory }: Partial<CategoryPageParams>,
    goOn: GoOn,
  ): StoreOperation<Promise<void>> =>
  async (dispatch) => {
    if (isLogin) {
      dispatch(selectDeviceCategory(category));
      if (category === IOT_DEVICES) goOn('ChooseDeviceCategory', { isLogin });
      else goOn('Login');
      return;
    }
    dispatch(switchCategory(category));
    if (category === EARBUDS) {
      goOn(signUpCategory === 'apple' ? 'Avatar' : 'Name');
      return;
    }
    if (category === WATCH) await smartWatchPermissions();
    goOn('Country', { signUpCategory });
  };

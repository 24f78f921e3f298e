import { EARBUDS, IOT_DEVICES, TARVEL, WATCH, type DeviceCategory } from '@/app/config/categories';
import { navigateAction } from '@/app/navigation/navigationActions';
import { smartWatchPermissions } from '@/app/permissions/permissions';
import { AppConfig } from '@/app/store/AppConfig';
import type { StoreOperation } from '@/app/store/types/RootState';
import { selectDeviceCategory } from '@/device/pairing/selectDeviceCategory';
import { selectProductAction } from '@/scale/services/state/writers';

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
    dispatch(selectDeviceCategory(category));
    if (isLogin) {
      if (category === IOT_DEVICES)
        dispatch(navigateAction('ChooseDeviceCategory', { params: { isLogin } }));
      else dispatch(navigateAction('Login'));
      return;
    }
    const params = { signUpCategory };
    if (category === EARBUDS) {
      void AppConfig.SwitchToEarbuds();
      dispatch(navigateAction(signUpCategory === 'apple' ? 'Avatar' : 'Name'));
      return;
    }
    if (category === WATCH) {
      await smartWatchPermissions();
      void AppConfig.SwitchToWatch();
    } else {
      void AppConfig.SwtichToIoTDevices();
      dispatch(selectProductAction(TARVEL));
    }
    dispatch(navigateAction('Country', { params }));
  };

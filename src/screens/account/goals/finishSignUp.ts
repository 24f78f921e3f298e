import type { Route } from '@/app/navigation/routes';
import type { StoreOperation } from '@/app/store/types/RootState';
import { whileLoading } from '@/app/store/whileLoading';
import { noop } from '@/app/utils/wrappers/noop';
import { registerProfileAction } from '@/services/account/profile/registerProfileAction';

/** Sends the profile, with the screen covered, and goes on to the device. */
export const finishSignUp =
  (goOn: (page: Route) => void): StoreOperation<Promise<void>> =>
  (dispatch) =>
    whileLoading(() => dispatch(registerProfileAction(noop, goOn)));

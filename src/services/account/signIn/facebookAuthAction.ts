import { AppConstants } from '@/app/config/AppConstants';
import type { StoreOperation } from '@/app/store/types/RootState';
import { signIn } from '@/platform/signIn';
import type { LoginType } from './loginType';
import { socialAuthAction } from './socialAuthAction';

export const facebookAuthAction = (type: LoginType): StoreOperation<Promise<void>> =>
  socialAuthAction('facebook', type, async () => {
    const access_token = await signIn.facebook();
    const { app_id } = AppConstants.facebook;
    return access_token ? { proof: { grant_type: 'facebook', access_token, app_id } } : undefined;
  });

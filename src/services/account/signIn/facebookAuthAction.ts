import { sayNotInBuild } from '@/app/calls/missingModules';
import { AppConstants } from '@/app/config/AppConstants';
import type { StoreOperation } from '@/app/store/types/RootState';
import { signIn } from '@/platform/accounts/signIn';
import type { LoginType } from './loginType';
import { socialAuthAction } from './socialAuthAction';

export const facebookAuthAction = (type: LoginType): StoreOperation<Promise<void>> =>
  socialAuthAction('facebook', type, async () => {
    const { app_id } = AppConstants.facebook;
    if (!app_id) sayNotInBuild();
    const access_token = app_id && (await signIn.facebook());
    return access_token ? { proof: { grant_type: 'facebook', access_token, app_id } } : undefined;
  });

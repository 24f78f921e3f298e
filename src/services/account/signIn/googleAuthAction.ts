import { AppConstants } from '@/app/config/AppConstants';
import type { StoreOperation } from '@/app/store/types/RootState';
import { signIn } from '@/platform/accounts/signIn';
import type { LoginType } from './loginType';
import { socialAuthAction } from './socialAuthAction';

export const googleAuthAction = (type: LoginType): StoreOperation<Promise<void>> =>
  socialAuthAction('google', type, async () => {
    const id_token = await signIn.google(AppConstants.google);
    return id_token ? { proof: { grant_type: 'google', id_token } } : undefined;
  });

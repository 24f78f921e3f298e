import type { StoreOperation } from '@/app/store/types/RootState';
import { hostInfo } from '@/platform/host';
import { IOSAuthCenter } from './IOSAuthCenter';
import type { LoginType } from './loginType';
import { socialAuthAction } from './socialAuthAction';

export const appleAuthAction = (type: LoginType): StoreOperation<Promise<void>> =>
  socialAuthAction('apple', type, async () => {
    const answer = await IOSAuthCenter.appleAuthorization();
    if (!answer) return undefined;
    const { code, givenName, familyName } = answer;
    return {
      proof: { grant_type: 'apple', code, identifier: hostInfo().bundleIdentifier },
      name: givenName ? { firstName: givenName, lastName: familyName ?? '' } : undefined,
    };
  });

import { AppConstants } from '@/app/config/AppConstants';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { LoginType } from './loginType';
import { socialAuthAction } from './socialAuthAction';
import { forgetTwitterTokens, twitterTokens } from './twitterTokens';

export const twitterAuthAction = (type: LoginType): StoreOperation<Promise<void>> =>
  socialAuthAction('twitter', type, async () => {
    const { key, secret } = AppConstants.twitter;
    const tokens = await twitterTokens(key, secret);
    if (!tokens) return undefined;
    const { authToken: access_token, authTokenSecret: access_token_secret } = tokens;
    return {
      proof: { grant_type: 'twitter', access_token, access_token_secret, consumer_key: key },
      onRefused: forgetTwitterTokens,
    };
  });

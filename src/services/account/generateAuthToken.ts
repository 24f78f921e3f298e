import { request, type RequestOptions, type RequestResult } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';

/** What an account or a token set is asked for with. */
export type Grant = { client_id: string } & (
  | { grant_type: 'password'; username: string; password: string }
  | { grant_type: 'google'; id_token: string }
  | {
      grant_type: 'twitter';
      access_token: string;
      access_token_secret: string;
      consumer_key: string;
    }
  | { grant_type: 'facebook'; access_token: string; app_id: string }
  | { grant_type: 'apple'; code: string; identifier: string }
  | { grant_type: 'refresh_token'; refresh_token: string }
);

/** Asks the account service for a token set. */
export const generateAuthToken = (
  body: Grant,
  loading: RequestOptions['loading'] = AppActions.loading,
  timeout?: number,
): Promise<RequestResult> =>
  request.post(`/v2/accounts/token?grant_type=${body.grant_type}`, { body, loading, timeout });

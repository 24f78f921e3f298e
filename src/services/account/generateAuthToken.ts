import { request, type RequestOptions, type RequestResult } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';

/** What a token set is asked for with: the kind of grant and whatever that kind needs. */
export interface Grant {
  client_id: string;
  grant_type: 'password' | 'google' | 'twitter' | 'facebook' | 'apple' | 'refresh_token';
  [credential: string]: string;
}

/** Asks the account service for a token set. */
export const generateAuthToken = (
  body: Grant,
  loading: RequestOptions['loading'] = AppActions.loading,
): Promise<RequestResult> =>
  request.post(`/v2/accounts/token?grant_type=${body.grant_type}`, { body, loading });

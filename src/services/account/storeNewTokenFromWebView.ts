import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { asTokenSet, storeTokens, type TokenSet } from './tokenSet';

/** Takes over the tokens that a web page of the service has renewed for the person who is signed in. */
export const storeNewTokenFromWebView =
  (renewed: TokenSet): StoreOperation =>
  (dispatch, getState) => {
    const tokens = asTokenSet(renewed);
    if (tokens && getState().account.status === 'authorized')
      dispatch(AppActions.account(storeTokens(tokens)));
  };

import type { RequestResult } from '@/app/net/request';
import type { StoreOperation } from '@/app/store/types/RootState';
import { enterAccount } from './enterAccount';
import { openSession, type SignedInBy } from './openSession';
import { showRefusal } from './showRefusal';

/** Signs in with what the service answered, or says why not. */
export const signInSuccessAction =
  (answer: RequestResult, by: SignedInBy): StoreOperation<Promise<void>> =>
  async (dispatch) => {
    if (await dispatch(openSession(answer, by))) await dispatch(enterAccount());
    else showRefusal('signIn', answer.code);
  };

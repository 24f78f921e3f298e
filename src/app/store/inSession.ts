import { credentials } from '@/app/store/credentials';
import { SessionOver } from '@/app/store/signedIn';
import type { AppDispatch, StoreOperation } from '@/app/store/types/RootState';

/**
 * Work for the person who is signed in when it starts. Once that session is over, it stops where it next reads or changes
 * the store, so that nothing meant for one account reaches another; its answer is then nothing.
 */
export const inSession =
  <Answer>(work: StoreOperation<Promise<Answer>>): StoreOperation<Promise<Answer | undefined>> =>
  async (dispatch, getState) => {
    const { session } = credentials;
    const whileItLasts =
      <Given extends unknown[], Result>(use: (...given: Given) => Result) =>
      (...given: Given): Result => {
        if (session !== credentials.session) throw new SessionOver();
        return use(...given);
      };
    try {
      return await work(whileItLasts(dispatch) as AppDispatch, whileItLasts(getState));
    } catch (failure) {
      if (failure instanceof SessionOver) return undefined;
      throw failure;
    }
  };

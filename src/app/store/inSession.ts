import { credentials } from '@/app/store/credentials';
import { SessionOver } from '@/app/store/signedIn';
import type { AppDispatch, StoreOperation } from '@/app/store/types/RootState';

/**
 * Work for the person who is signed in when it starts. It stops at its next dispatch once that session is over, so that
 * nothing meant for one account reaches another; its answer is then nothing.
 */
export const inSession =
  <Answer>(work: StoreOperation<Promise<Answer>>): StoreOperation<Promise<Answer | undefined>> =>
  async (dispatch, getState) => {
    const { session } = credentials;
    const isOver = () => session !== credentials.session;
    const whileItLasts = ((action: Parameters<AppDispatch>[0]) => {
      if (isOver()) throw new SessionOver();
      return dispatch(action);
    }) as AppDispatch;
    try {
      return await work(whileItLasts, getState);
    } catch (failure) {
      if (failure instanceof SessionOver) return undefined;
      throw failure;
    }
  };
